namespace PvCommon.Timeline;

/// <summary>How often, or for how long, a timeline plays again; a new one without either plays once.</summary>
public sealed class RepeatBehavior
{
    public RepeatBehavior()
    {
    }

    public RepeatBehavior(int count)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(count, 1);
        Count = count;
        HasCount = true;
    }

    public RepeatBehavior(TimeSpan duration)
    {
        Duration = duration;
        HasDuration = true;
    }

    public static RepeatBehavior Once { get; } = new(1);

    /// <summary>Only this very object repeats for ever.</summary>
    public static RepeatBehavior Forever { get; } = new();

    public int Count { get; }

    public bool HasCount { get; }

    public TimeSpan Duration { get; }

    public bool HasDuration { get; }

    internal bool IsOver(TimeSpan playingTime) => HasDuration && playingTime > Duration;

    internal bool AllowsAnother(int cyclesPlayed, TimeSpan playingTime) =>
        this == Forever || (HasCount ? cyclesPlayed < Count : HasDuration && playingTime < Duration);
}
