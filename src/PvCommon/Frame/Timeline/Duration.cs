namespace PvCommon.Timeline;

/// <summary>How long a timeline plays.</summary>
public readonly record struct Duration(TimeSpan TimeSpan)
{
    public Duration(int milliseconds)
        : this(TimeSpan.FromMilliseconds(milliseconds))
    {
    }

    /// <summary>As long as its children take; anything else counts it as no time.</summary>
    public static Duration Auto { get; } = new(TimeSpan.Zero) { IsAuto = true };

    public static Duration Zero { get; }

    public bool IsAuto { get; private init; }

    /// <summary>Cuts to whole milliseconds.</summary>
    internal static Duration FromSeconds(float seconds) => new((int)(seconds * 1000));
}
