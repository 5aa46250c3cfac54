using Pelvane.Gloamvale.Game;

namespace InGame;

/// <summary>Records a run, or holds the record that is being watched.</summary>
public sealed class ReplayManager
{
    private const int CurrentAppInternalVersion = 2;

    private readonly ReplayMode _mode = ReplayMode.Recording;
    private readonly ReplayBufferManager _buffers = new();
    private readonly int? _appInternalVersion;
    private ReplayRecords? _replayRecords;

    /// <summary>Records a new run.</summary>
    public ReplayManager()
    {
    }

    /// <summary>Goes on with a suspended run, or plays a stored replay.</summary>
    public ReplayManager(
        int replayTurns,
        ReplayBuffer? primary,
        ReplayBuffer? secondary,
        ReplayBuffer? bossDeathReplayBuffer,
        bool isRestoreFromInterruption)
    {
        _mode = isRestoreFromInterruption ? ReplayMode.Recording : ReplayMode.Replaying;
        _buffers = new ReplayBufferManager(replayTurns, primary, secondary, bossDeathReplayBuffer);
        _appInternalVersion = CurrentAppInternalVersion;

        // Taken now, since the turns of a replay are added to its buffer like any others.
        _replayRecords = isRestoreFromInterruption ? null : primary?.CreateReplayRecords();
    }

    /// <summary>Whether the screen is filmed while the replay runs.</summary>
    public bool StartsScreenRecording { get; init; }

    public bool IsRecording => _mode == ReplayMode.Recording;

    public bool IsReplaying => _mode == ReplayMode.Replaying;

    /// <summary>The oldest replays were recorded before enemies could be captured, and without that draw.</summary>
    public bool IsIgnoreDrawEnemyCapture => _appInternalVersion is null or 0;

    /// <summary>Whether the bag has been sorted in the current turn.</summary>
    public bool ItemSorted { get; private set; }

    public ReplayRecords ReplayRecords => _replayRecords ??= _buffers.CreateReplayRecords();

    public void AddPlayerActRecord(PlayerActRecord playerActRecord) => _buffers.AddPlayerActRecord(playerActRecord);

    public PlayerActType GetLastPlayerActType() => _buffers.GetLastPlayerActType();

    public bool IsRequireSnapshot() => IsRecording && _buffers.IsRequireSanpshot();

    public void Snapshot(DungeonInterruptionData interruptionData, SnapshotType snapshotType, int? replayTurns = null) =>
        _buffers.Snapshot(interruptionData, snapshotType, replayTurns);

    public DungeonInterruptionData CreateDungeonInterruptionData() => _buffers.CreateDungeonInterruptionData();

    public DungeonReplayData CreateReplayData(DungeonResultType dungeonResultType) => _buffers.CreateReplayData(dungeonResultType);

    public void SaveForInterruption(DungeonReplayInterruptionStorage storage, long? stamp = null)
    {
        if (IsRecording)
        {
            _buffers.SaveForInterruption(storage, stamp);
        }
    }

    public void KeepReplayDataAsBossDeath()
    {
        if (IsRecording)
        {
            _buffers.KeepReplayDataAsBossDeath();
        }
    }

    /// <summary>Notes how a turn of the run has ended. In a replay it says whether the turn ended so before.</summary>
    public bool CheckTurn(int sum)
    {
        if (IsReplaying)
        {
            return ReplayRecords.EndsTurnWith(sum);
        }

        _buffers.AddTurnSum(sum);
        return true;
    }

    public void OnItemSorted() => ItemSorted = true;

    public void OnTurnEnded() => ItemSorted = false;

    public void Restore(bool itemSorted) => ItemSorted = itemSorted;
}
