namespace InGame;

/// <summary>Who is to blame for a death, as far as drops, captures and counts care.</summary>
public enum DeathCauseType
{
    Player = 0,
    Enemy = 1,
    Trap = 2,
    System = 3,
    SelfDestruction = 4,
    DestructionInvolved = 5,
    Poison = 6,
    OwnerDied = 7,
}
