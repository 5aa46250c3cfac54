namespace InGame;

/// <summary>Promises crystals after some numbers of defeats in one run.</summary>
public sealed class EnemyCrystalDropCountdownManager(IEnumerable<int>? dropCounts, int initialCounter)
{
    private readonly int[] _dropCounts = [.. dropCounts ?? []];

    /// <summary>The defeats so far.</summary>
    public int Counter { get; set; } = initialCounter;

    /// <summary>Counts one more; true when it brings a crystal.</summary>
    public bool Step() => _dropCounts.Contains(++Counter);
}
