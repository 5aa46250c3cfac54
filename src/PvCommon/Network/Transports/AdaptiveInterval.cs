namespace GeneratedCommon;

/// <summary>A time limit that grows step by step while nobody answers.</summary>
public sealed class AdaptiveInterval(TimeSpan minimum, TimeSpan additive, TimeSpan maximum)
{
    public TimeSpan Minimum { get; } = minimum;

    public TimeSpan Additive { get; } = additive;

    public TimeSpan Maximum { get; } = maximum;

    public TimeSpan Current { get; set; } = minimum;

    public void Increment() => Current = Current + Additive is var sum && sum > Maximum ? Maximum : sum;

    public void Reset() => Current = Minimum;
}
