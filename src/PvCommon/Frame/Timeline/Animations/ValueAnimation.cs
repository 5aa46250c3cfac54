namespace PvCommon.Timeline;

/// <summary>A timeline that moves a value from one end to the other.</summary>
public abstract class ValueAnimation<T> : AnimationTimeline
{
    public T From { get; set; } = default!;

    public T To { get; set; } = default!;

    /// <summary>The value at the current progress. Curves that overshoot take it beyond its ends.</summary>
    public abstract T Value { get; }
}
