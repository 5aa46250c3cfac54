/*
 * Serves as both a position and a vector for the other shapes. Subtraction is built from addition
 * and negation, and negation from scaling by -1.
 */
namespace GeneratedCommon.CommonTypes.Shapes;

[Record, Fast]
public partial record struct Point
{
    [Field(0)] public float X { get; set; }

    [Field(1)] public float Y { get; set; }

    /// <summary>
    /// The sum is formed in float and only then widened. For (3, 4) it is 25, and Length is 5.
    /// </summary>
    public readonly double LengthSquared => X * X + Y * Y;

    public readonly double Length => Math.Sqrt(LengthSquared);

    public static Point operator +(Point p, Point q) => new(p.X + q.X, p.Y + q.Y);

    public static Point operator -(Point p, Point q) => p + -q;

    public static Point operator -(Point p) => -1 * p;

    public static Point operator *(float a, Point p) => new(a * p.X, a * p.Y);

    public readonly void Deconstruct(out float x, out float y) => (x, y) = (X, Y);

    public readonly bool Equals(Point other) => (X, Y) == (other.X, other.Y);

    public override readonly int GetHashCode() => X.GetHashCode() ^ Y.GetHashCode();
}
