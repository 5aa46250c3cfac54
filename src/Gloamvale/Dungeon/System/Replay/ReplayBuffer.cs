namespace InGame;

/// <summary>The state of a run at some turn, and what the player did from there on.</summary>
public sealed class ReplayBuffer(DungeonInterruptionData interruptionData, IEnumerable<PlayerActRecord> records, IEnumerable<int>? turnSums = null)
{
    private const int HistoryVersion = 19;

    private readonly List<PlayerActRecord> _records = [.. records];

    // Missing when an older program has recorded the first turns without them: later ones would stand in the wrong places.
    private readonly List<int>? _turnSums = turnSums?.ToList();

    public ReplayBuffer(DungeonInterruptionData interruptionData)
        : this(interruptionData, [], [])
    {
    }

    public ReplayBuffer(DungeonReplayData data)
        : this(data.InterruptionData, ToPlayerActRecords(data.HistoryData.ActHistoryData, data.HistoryData.ItemSortedData), data.HistoryData.TurnSums)
    {
    }

    public DungeonInterruptionData DungeonInterruptionData { get; } = interruptionData;

    public int Count => _records.Count;

    public static ReplayBuffer? From(DungeonReplayData? data) => data is null ? null : new ReplayBuffer(data);

    public static PlayerActRecord[] ToPlayerActRecords(int[] playerActHistories, bool[]? itemSortedData)
    {
        var records = new List<PlayerActRecord>();
        for (var index = 0; index < playerActHistories.Length;)
        {
            var itemSorted = itemSortedData is not null && itemSortedData[records.Count];
            records.Add(ToPlayerActRecord(index, playerActHistories, itemSorted, out var length));
            index += length;
        }

        return [.. records];
    }

    public static PlayerActRecord ToPlayerActRecord(int index, int[] actHistoryData, bool itemSorted, out int length)
    {
        var head = actHistoryData[index];
        var type = (PlayerActType)(head & 0xFF);
        length = GetPlayerActTypeLength(type);
        return new PlayerActRecord(
            type,
            (Dir)((head >> 8) & 0xFF),
            length > 1 ? actHistoryData[index + 1] : 0,
            length > 2 ? actHistoryData[index + 2] : 0,
            itemSorted);
    }

    /// <summary>How many numbers an act takes in a stored replay: its head, then its arguments.</summary>
    public static int GetPlayerActTypeLength(PlayerActType type) => type switch
    {
        PlayerActType.UseOwnItem
            or PlayerActType.PutOwnItem
            or PlayerActType.ThrowOwnItem
            or PlayerActType.IdentifyOwnItemByFootItem
            or PlayerActType.EncounterMimic
            or PlayerActType.SwapFootItem
            or PlayerActType.IdentifyFootItemByOwnItem
            or PlayerActType.ThrowFootItem2 => 2,
        PlayerActType.ShootArrow
            or PlayerActType.Discard
            or PlayerActType.IdentifyOwnItemByOwnItem
            or PlayerActType.ApplyOwnItemByOwnItem
            or PlayerActType.ApplyOwnItemByFootItem
            or PlayerActType.ThrowOwnItem2 => 3,
        >= PlayerActType.None and <= PlayerActType.Continued => 1,
        _ => 3,
    };

    public ReplayBuffer Copy() => new(DungeonInterruptionData, _records, _turnSums);

    public void AddPlayerRecord(PlayerActRecord playerActRecord) => _records.Add(playerActRecord);

    public void AddTurnSum(int sum) => _turnSums?.Add(sum);

    public PlayerActType GetLastPlayerActType() => _records[^1].Type;

    public ReplayRecords CreateReplayRecords() => new(_records, _turnSums);

    public DungeonReplayData ToDungeonReplayData() => new()
    {
        InterruptionData = DungeonInterruptionData,
        HistoryData = GetPlayerHistoryData(),
    };

    public DungeonReplayHistoryData GetPlayerHistoryData() => new()
    {
        Version = HistoryVersion,
        ActHistoryData = SerializeActData(),
        ItemSortedData = SerializeItemSortedData(),
        TurnSums = _turnSums?.ToArray(),
    };

    private int[] SerializeActData()
    {
        var data = new List<int>();
        foreach (var record in _records)
        {
            data.AddRange(new[] { (int)record.Type | ((int)record.Dir << 8), record.Arg1, record.Arg2 }.Take(GetPlayerActTypeLength(record.Type)));
        }

        return [.. data];
    }

    private bool[]? SerializeItemSortedData() =>
        _records.Exists(record => record.ItemSorted) ? [.. _records.Select(record => record.ItemSorted)] : null;
}
