namespace GeneratedCommon.CommonTypes;

/// <summary>A threshold, and how a tested value has to stand to it.</summary>
[Record, Fast]
public partial record struct IntValueCondition
{
    [Field(0)] public int Value { get; set; }

    [Field(1)] public Comparison Comparison { get; set; }

    public readonly bool Evaluate(int other) => Value.Evaluate(other, Comparison);
}
