using Pelvane.Gloamvale.Game;

namespace InGame;

/// <summary>
/// Keeps the recent past of a floor: once it has lasted longer than one window, its replay goes back one to two
/// windows of acts.
/// </summary>
public sealed class ReplayBufferManager(
    int replayTurns, ReplayBuffer? primary, ReplayBuffer? secondary, ReplayBuffer? bossDeathReplayBuffer)
{
    private const int MinReplayTurns = 5;

    private int _replayTurns = Math.Max(replayTurns, MinReplayTurns);
    private ReplayBuffer? _primary = primary;
    private ReplayBuffer? _secondary = secondary;
    private ReplayBuffer? _bossDeathReplayBuffer = bossDeathReplayBuffer;

    public ReplayBufferManager()
        : this(MinReplayTurns, null, null, null)
    {
    }

    private ReplayBuffer Primary =>
        _primary ?? throw new InvalidOperationException("The run has no replay. Take a snapshot when a floor is entered.");

    public void AddPlayerActRecord(PlayerActRecord playerActRecord)
    {
        Primary.AddPlayerRecord(playerActRecord);
        _secondary?.AddPlayerRecord(playerActRecord);
    }

    public void AddTurnSum(int sum)
    {
        Primary.AddTurnSum(sum);
        _secondary?.AddTurnSum(sum);
    }

    public bool IsRequireSanpshot() => _primary is null || _primary.Count == _replayTurns || _primary.Count == 2 * _replayTurns;

    /// <summary>A new floor may bring another window.</summary>
    public void Snapshot(DungeonInterruptionData interruptionData, SnapshotType snapshotType, int? replayTurns = null)
    {
        var buffer = new ReplayBuffer(interruptionData);
        if (snapshotType == SnapshotType.FloorMoved)
        {
            _replayTurns = Math.Max(replayTurns ?? _replayTurns, MinReplayTurns);
            (_primary, _secondary) = (buffer, null);
        }
        else if (_primary is null)
        {
            _primary = buffer;
        }
        else
        {
            (_primary, _secondary) = (_secondary ?? _primary, buffer);
        }
    }

    public ReplayRecords CreateReplayRecords() => Primary.CreateReplayRecords();

    public DungeonInterruptionData CreateDungeonInterruptionData() => Primary.DungeonInterruptionData;

    public PlayerActType GetLastPlayerActType() => Primary.GetLastPlayerActType();

    /// <summary>A victory is best remembered by the boss's death, not by the way to the stairs after it.</summary>
    public DungeonReplayData CreateReplayData(DungeonResultType dungeonResultType)
    {
        var buffer = dungeonResultType == DungeonResultType.GameClear ? _bossDeathReplayBuffer : null;
        return (buffer ?? Primary).ToDungeonReplayData();
    }

    public void KeepReplayDataAsBossDeath() => _bossDeathReplayBuffer = Primary.Copy();

    public void SaveForInterruption(DungeonReplayInterruptionStorage storage, long? stamp = null) => storage.Save(new DungeonReplayInterruptionData
    {
        ReplayTurns = _replayTurns,
        Primary = Primary.ToDungeonReplayData(),
        Secondary = _secondary?.ToDungeonReplayData(),
        BossDeath = _bossDeathReplayBuffer?.ToDungeonReplayData(),
        Stamp = stamp,
    });
}
