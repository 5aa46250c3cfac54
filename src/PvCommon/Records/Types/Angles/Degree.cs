using PvCommon;

namespace GeneratedCommon.CommonTypes;

[Alias<float>, Fast]
public partial struct Degree
{
    public static implicit operator Angle(Degree x) => Angle.FromDegree(x.Value);

    public static implicit operator Degree(Angle angle) => new(angle.Degree);

    public static implicit operator ShortAngle(Degree x) => ShortAngle.FromDegree(x.Value);

    public static implicit operator Degree(ShortAngle angle) => new(angle.Degree);

    public override readonly string ToString() => $"{Value}";
}
