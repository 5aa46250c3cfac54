namespace GeneratedCommon.CommonTypes;

/// <summary>A colour of story scenes; an absent opacity is not the same as any opacity.</summary>
[Record, Fast]
public partial struct Color
{
    [Field(0)] public byte? A { get; set; }

    [Field(1)] public byte R { get; set; }

    [Field(2)] public byte G { get; set; }

    [Field(3)] public byte B { get; set; }

    public override readonly string ToString() => $"A={A}, R={R}, G={G}, B={B}";
}
