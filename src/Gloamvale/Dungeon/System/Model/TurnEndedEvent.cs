namespace InGame;

/// <summary>What waits for the end of the turn.</summary>
public enum TurnEndedEvent
{
    SaveInterruptionData = 0,

    /// <summary>Keeps the replay that ends with the boss, and saves the run.</summary>
    SaveBossDeathReplayData = 1,
}
