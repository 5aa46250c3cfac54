namespace InGame;

/// <summary>What the player does with the trap under his feet.</summary>
public enum TrapActionType
{
    Close = 0,

    /// <summary>Steps on it.</summary>
    Fire = 1,
}
