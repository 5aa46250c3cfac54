namespace InGame;

/// <summary>Why a replay gets a new start.</summary>
public enum SnapshotType
{
    /// <summary>Whatever was recorded so far is out of reach.</summary>
    FloorMoved = 0,

    /// <summary>The record has grown long enough to drop its older half.</summary>
    FloorEventOccured = 1,
}
