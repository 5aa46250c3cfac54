/*
 * Does plane arithmetic on whole numbers and changes to floating point only where a result needs
 * fractions: lengths, angles, scaling by a float, normalizing and interpolating. Lengths and
 * distances go through the int inner product, so its range limits them too.
 */
using PvCommon.Mathematics;

namespace PvCommon;

/// <summary>A <see cref="Vector"/> of whole numbers, which wrap on overflow.</summary>
public readonly record struct IntVector(int X, int Y)
{
    public double Length => Math.Sqrt(LengthSquared);

    /// <summary>
    /// Exact while the sum of the squares fits an int, as it does for coordinates up to 32767 in
    /// size.
    /// </summary>
    public int LengthSquared => InnerProduct(this, this);

    /// <inheritdoc cref="Vector.Angle"/>
    public double Angle => Math.Atan2(X, Y);

    public static IntVector operator +(IntVector a, IntVector b) => new(a.X + b.X, a.Y + b.Y);

    public static IntVector operator -(IntVector a, IntVector b) => new(a.X - b.X, a.Y - b.Y);

    public static IntVector operator +(IntVector p) => p;

    public static IntVector operator -(IntVector p) => new(-p.X, -p.Y);

    public static IntVector operator *(int a, IntVector p) => new(a * p.X, a * p.Y);

    public static Vector operator *(float a, IntVector p) => new(a * p.X, a * p.Y);

    public static double GetDistance(IntVector origin, IntVector destination) => (destination - origin).Length;

    public static double GetAngle(IntVector origin, IntVector destination) => (destination - origin).Angle;

    public static int InnerProduct(IntVector a, IntVector b) => a.X * b.X + a.Y * b.Y;

    /// <summary>
    /// The zero vector divides 0 by 0 and gives an invalid vector.
    /// </summary>
    public Vector Normalize() => new((float)(X / Length), (float)(Y / Length));

    /// <summary>
    /// A progress of 0.25 from (0, 0) to (8, 4) gives (2, 1).
    /// </summary>
    public Vector Interpolate(IntVector destination, float progress) => progress * destination + (1 - progress) * this;

    public override int GetHashCode() => X * 374761393 + Y;

    public override string ToString() => $"({X}, {Y})";
}
