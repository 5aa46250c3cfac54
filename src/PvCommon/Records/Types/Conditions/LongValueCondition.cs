namespace GeneratedCommon.CommonTypes;

/// <summary>A threshold, and how a tested value has to stand to it.</summary>
[Record, Fast]
public partial record struct LongValueCondition
{
    [Field(0)] public long Value { get; set; }

    [Field(1)] public Comparison Comparison { get; set; }

    public readonly bool Evaluate(long other) => Value.Evaluate(other, Comparison);
}
