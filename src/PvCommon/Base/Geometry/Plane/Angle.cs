/*
 * Wraps a number of radians and converts it from and to degrees and vectors. Nothing folds the
 * value into one turn, so sums may go beyond it, and equality tells 0 from a full turn although
 * both point the same way.
 */
using PvCommon.Mathematics;

namespace PvCommon;

/// <summary>An angle against the clock from straight up, kept in radians as it is given.</summary>
public readonly record struct Angle
{
    private Angle(float radian) => Radian = radian;

    public float Radian { get; }

    public float Degree => ToDegree(Radian);

    /// <summary>
    /// A unit vector: 0 gives (0, 1), and a quarter turn gives (-1, 0), which is left.
    /// </summary>
    public Vector DirectionVector => new((float)-Math.Sin(Radian), (float)Math.Cos(Radian));

    public static Angle operator +(Angle a, Angle b) => new(a.Radian + b.Radian);

    public static Angle operator -(Angle a, Angle b) => new(a.Radian - b.Radian);

    public static Angle operator *(Angle a, float factor) => new(a.Radian * factor);

    public static Angle operator *(float factor, Angle a) => a * factor;

    public static Angle operator /(Angle a, float divisor) => new(a.Radian / divisor);

    public static float ToRadian(float degree) => (float)(degree * Math.PI / 180);

    public static float ToDegree(float radian) => (float)(radian * 180 / Math.PI);

    /// <summary>
    /// Negating x and passing it first makes up the zero and left the positive side: (-1, 0) gives
    /// π/2, (1, 0) gives -π/2.
    /// </summary>
    public static float CounterclockwiseRadianFromUp(float x, float y) => (float)Math.Atan2(-x, y);

    public static Angle FromRadian(float radian) => new(radian);

    public static Angle FromDegree(float degree) => new(ToRadian(degree));

    public static Angle FromVector(Vector v) => FromVector(v.X, v.Y);

    public static Angle FromVector(float x, float y) => new(CounterclockwiseRadianFromUp(x, y));

    public override string ToString() => $"{Radian} ({Degree})";
}
