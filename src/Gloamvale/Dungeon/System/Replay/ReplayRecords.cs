namespace InGame;

/// <summary>
/// The player's acts as a replay plays them, one after the other. Turns that the player passed without a choice come
/// about by themselves.
/// </summary>
public sealed class ReplayRecords(IEnumerable<PlayerActRecord> records, IEnumerable<int>? turnSums)
{
    private readonly PlayerActRecord[] _records =
        [.. records.Where(record => record.Type is not (PlayerActType.Stay or PlayerActType.Sleep))];

    private readonly bool _endsWithChoice = records.LastOrDefault().Type is not (PlayerActType.Stay or PlayerActType.Sleep);

    private readonly Queue<int>? _turnSums = turnSums is null ? null : new(turnSums);

    private int _index;

    /// <summary>Whether the run had no turn after those that were played, not even one without a choice.</summary>
    public bool IsOver => _endsWithChoice && !HasNext() && _turnSums is not { Count: > 0 };

    public int RemainingCount => _records.Length - _index;

    public bool HasNext() => RemainingCount > 0;

    public PlayerActRecord Next() => _records[_index++];

    public PlayerActRecord Peek() => _records[_index];

    /// <summary>Whether the next turn of the run ended so, too. An older program hasn't noted that, and is believed.</summary>
    public bool EndsTurnWith(int sum) => _turnSums is null || (_turnSums.TryDequeue(out var recorded) && recorded == sum);
}
