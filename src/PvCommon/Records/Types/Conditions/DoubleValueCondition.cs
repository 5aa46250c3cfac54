namespace GeneratedCommon.CommonTypes;

/// <summary>A threshold, and how a tested value has to stand to it.</summary>
[Record, Fast]
public partial record struct DoubleValueCondition
{
    [Field(0)] public double Value { get; set; }

    [Field(1)] public Comparison Comparison { get; set; }

    public readonly bool Evaluate(double other) => Value.Evaluate(other, Comparison);

    public readonly bool Equals(DoubleValueCondition other) => Value == other.Value && Comparison == other.Comparison;

    public override readonly int GetHashCode() => (Value, Comparison).GetHashCode();
}
