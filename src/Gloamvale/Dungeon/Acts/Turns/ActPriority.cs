namespace InGame;

public enum ActPriority
{
    Normal = 0,

    /// <summary>Before anything else that is still to happen in the turn.</summary>
    Highest = 1,
}
