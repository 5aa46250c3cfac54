using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>The player's acts, packed as numbers.</summary>
[Record]
public sealed partial class DungeonReplayHistoryData
{
    [Field(0)] public int Version { get; set; }

    /// <summary>For each act its type plus its direction times 256, then as many arguments as the type has.</summary>
    [Field(1)] public int[] ActHistoryData { get; set; }

    /// <summary>For each act whether the bag was sorted in its turn; missing when it never was.</summary>
    [Field(2)] public bool[]? ItemSortedData { get; set; }

    /// <summary>For each turn a sum of how things stood at its end; missing in older replays.</summary>
    [Field(3)] public int[]? TurnSums { get; set; }
}
