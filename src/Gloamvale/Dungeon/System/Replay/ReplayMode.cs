namespace InGame;

/// <summary>Whether a run is played or watched.</summary>
public enum ReplayMode
{
    Recording = 0,
    Replaying = 1,
}
