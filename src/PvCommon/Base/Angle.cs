namespace PvCommon;

/// <summary>An angle, kept in radians as it is given.</summary>
public readonly record struct Angle
{
    private readonly float _radian;

    private Angle(float radian) => _radian = radian;

    public float Degree => (float)(_radian * 180 / Math.PI);

    public static Angle FromRadian(float r) => new(r);

    public static Angle FromDegree(float d) => new((float)(d * Math.PI / 180));
}
