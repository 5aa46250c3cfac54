using PvCommon;
using PvCommon.Mathematics;

namespace GeneratedCommon.CommonTypes;

/// <summary>An angle in 65,536 steps, counterclockwise from up. It reads its upper half as negative.</summary>
[Alias<ushort>, Fast]
public partial struct ShortAngle
{
    private const int HalfTurn = 32_768;
    private const float ValuePerRadian = (float)(HalfTurn / Math.PI);
    private const float ValuePerDegree = HalfTurn / 180f;

    public readonly float Radian => (short)Value * (float)(Math.PI / HalfTurn);

    public readonly float Degree => (short)Value * (180f / HalfTurn);

    public readonly Vector DirectionVector => Angle.FromRadian(Radian).DirectionVector;

    public static ShortAngle operator +(ShortAngle x, ShortAngle y) => new((ushort)(x.Value + y.Value));

    public static ShortAngle operator -(ShortAngle x, ShortAngle y) => new((ushort)(x.Value - y.Value));

    public static ShortAngle operator *(ShortAngle x, int n) => new((ushort)(x.Value * n));

    public static ShortAngle operator *(int n, ShortAngle x) => x * n;

    /// <summary>Divides the unsigned value. Divided by 0, it is 0.</summary>
    public static ShortAngle operator /(ShortAngle x, int n) => new((ushort)(n == 0 ? 0 : x.Value / n));

    public static ushort ConvertFromRadian(float radian) => (ushort)(long)Math.Round(radian * ValuePerRadian);

    public static ushort ConvertFromDegree(float degree) => (ushort)(long)Math.Round(degree * ValuePerDegree);

    public static ShortAngle FromRadian(float radian) => new(ConvertFromRadian(radian));

    public static ShortAngle FromDegree(float degree) => new(ConvertFromDegree(degree));

    public static float CounterclockwiseRadianFromUp(float x, float y) => Angle.CounterclockwiseRadianFromUp(x, y);

    public static ShortAngle FromVector(float x, float y) => FromRadian(CounterclockwiseRadianFromUp(x, y));

    public static ShortAngle FromVector(Vector v) => FromVector(v.X, v.Y);

    public override readonly string ToString() => $"{Value} ({Degree})";
}
