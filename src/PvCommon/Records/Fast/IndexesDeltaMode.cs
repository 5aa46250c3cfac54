namespace GeneratedCommon.Perf.Serialization;

/// <summary>How a path follows the one before it in a stream of changes.</summary>
public enum IndexesDeltaMode : sbyte
{
    /// <summary>It is written whole.</summary>
    Intra = -1,

    /// <summary>Only the difference of the first index is written.</summary>
    Rank1 = -2,
    Rank2 = -3,
    Rank3 = -4,
}
