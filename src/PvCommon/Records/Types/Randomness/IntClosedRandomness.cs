namespace GeneratedCommon.CommonTypes;

/// <summary>A range to draw from, both ends included.</summary>
[Record, Fast]
public partial struct IntClosedRandomness
{
    [Field(0)] public int Min { get; set; }

    [Field(1)] public int Max { get; set; }
}
