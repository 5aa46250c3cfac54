using PvCommon;
using PvCommon.Mathematics;

namespace GeneratedCommon.CommonTypes;

/// <summary>An angle in 256 steps, counterclockwise from up. It goes by tables, and reads its upper half as negative.</summary>
[Alias<byte>, Fast]
public partial struct ByteAngle
{
    public const byte StraightAngleValue = 128;

    private const float ValuePerRadian = (float)(StraightAngleValue / Math.PI);
    private const float ValuePerDegree = StraightAngleValue / 180f;

    public static ByteAngle Zero => default;

    public readonly float Radian => (sbyte)Value * (float)(Math.PI / StraightAngleValue);

    public readonly float Degree => (sbyte)Value * (180f / StraightAngleValue);

    public readonly Vector DirectionVector => new(-SinCosTableF.Sin(new SinCosTableF.Angle(Value)), SinCosTableF.Cos(new SinCosTableF.Angle(Value)));

    public static ByteAngle operator +(ByteAngle x, ByteAngle y) => new((byte)(x.Value + y.Value));

    public static ByteAngle operator -(ByteAngle x, ByteAngle y) => new((byte)(x.Value - y.Value));

    public static ByteAngle operator *(ByteAngle x, int n) => new((byte)(x.Value * n));

    public static ByteAngle operator *(int n, ByteAngle x) => x * n;

    /// <summary>Divides the unsigned value. Divided by 0, it is 0.</summary>
    public static ByteAngle operator /(ByteAngle x, int n) => new((byte)(n == 0 ? 0 : x.Value / n));

    public static byte ConvertFromRadian(float radian) => (byte)(long)Math.Round(radian * ValuePerRadian);

    public static byte ConvertFromDegree(float degree) => (byte)(long)Math.Round(degree * ValuePerDegree);

    public static ByteAngle FromRadian(float radian) => new(ConvertFromRadian(radian));

    public static ByteAngle FromDegree(float degree) => new(ConvertFromDegree(degree));

    public static float CounterclockwiseRadianFromUp(float x, float y) => SinCosTableF.Atan2(-x, y);

    public static ByteAngle FromVector(float x, float y) => FromRadian(CounterclockwiseRadianFromUp(x, y));

    public static ByteAngle FromVector(Vector v) => FromVector(v.X, v.Y);

    public override readonly string ToString() => $"{Value} ({Degree})";
}
