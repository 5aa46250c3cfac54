namespace GeneratedCommon.CommonTypes;

/// <summary>A threshold, and how a tested value has to stand to it.</summary>
[Record, Fast]
public partial record struct TimeValueCondition
{
    [Field(0)] public Millisecond Value { get; set; }

    [Field(1)] public Comparison Comparison { get; set; }

    public readonly bool Evaluate(TimeSpan other) => Value.ToTimeSpan().Evaluate(other, Comparison);

    public readonly bool Evaluate(int otherMilliseconds) => Value.Value.Evaluate(otherMilliseconds, Comparison);

    public readonly bool Evaluate(Second other) => Evaluate(other.ToMillisecond().Value);
}
