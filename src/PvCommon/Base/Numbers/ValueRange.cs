namespace PvCommon;

/// <summary>Two limits, in whatever order the caller gives them.</summary>
public readonly struct ValueRange<T>(T min, T max)
    where T : struct
{
    public T Min { get; } = min;

    public T Max { get; } = max;
}
