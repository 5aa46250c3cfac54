namespace InGame;

/// <summary>What happens at most once in a turn, besides the acts that somebody chose.</summary>
[Flags]
public enum SystemEventFlags
{
    None = 0,
    PersistentPoison = 1,
    Squall = 2,
    Guardian = 4,
}
