using PvCommon;

namespace GeneratedCommon.CommonTypes;

/// <summary>An angle as a record stores it, in radians.</summary>
[Alias<float>, Fast]
public partial struct AngleAlias
{
    public static implicit operator Angle(AngleAlias x) => Angle.FromRadian(x.Value);

    public static implicit operator AngleAlias(Angle angle) => new(angle.Radian);

    public override readonly string ToString() => $"{Value}";
}
