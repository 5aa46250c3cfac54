namespace GeneratedCommon.CommonTypes;

/// <summary>A threshold, and how a tested value has to stand to it.</summary>
[Record, Fast]
public partial record struct RatioValueCondition
{
    [Field(0)] public Ratio Value { get; set; }

    [Field(1)] public Comparison Comparison { get; set; }

    /// <summary>Tests the share that a value has of its maximum.</summary>
    public readonly bool Evaluate(double other, double max) => Value.Value.Evaluate(other / max, Comparison);

    public readonly bool Equals(RatioValueCondition other) => Value == other.Value && Comparison == other.Comparison;

    public override readonly int GetHashCode() => (Value, Comparison).GetHashCode();
}
