namespace InGame;

/// <summary>The kinds of recorded acts; the numbers are the file format.</summary>
public enum PlayerActType
{
    /// <summary>An act without a form of its own, such as a talk.</summary>
    None = 0,
    Move = 1,
    Stepping = 2,
    Attack = 3,
    Swing = 4,
    UseOwnItem = 5,
    PutOwnItem = 6,

    /// <summary>Only older replays hold it; see <see cref="ThrowOwnItem2"/>.</summary>
    ThrowOwnItem = 7,
    UseFootItem = 8,

    /// <summary>Only older replays hold it; see <see cref="ThrowFootItem2"/>.</summary>
    ThrowFootItem = 9,
    TakeFootItem = 10,
    ShootArrow = 11,
    Sleep = 12,

    /// <summary>A consequence and no choice; never stored.</summary>
    Discard = 13,
    FireTrapByFootCommand = 14,
    IdentifyOwnItemByOwnItem = 15,
    IdentifyOwnItemByFootItem = 16,
    EncounterMimic = 17,
    SwapFootItem = 18,
    ApplyOwnItemByOwnItem = 19,
    ApplyOwnItemByFootItem = 20,
    Stay = 21,
    IdentifyFootItemByOwnItem = 22,
    MoveButShadowbind = 23,
    ThrowOwnItem2 = 24,
    ThrowFootItem2 = 25,
    Continued = 26,
}
