namespace PvCommon.Audio;

/// <summary>How many times a track plays in a row.</summary>
public sealed class LoopCount
{
    public LoopCount()
        : this(1)
    {
    }

    public LoopCount(int count)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(count, 1);
        Count = count;
    }

    private LoopCount(bool _)
    {
    }

    public static LoopCount Once { get; } = new();

    public static LoopCount Infinity { get; } = new(false);

    /// <summary>0 means without end.</summary>
    public int Count { get; }

    public bool IsInfinity => Count == 0;
}
