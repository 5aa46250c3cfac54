/*
 * Tests a circle against another circle or a point by the distance between centres. Contains
 * compares squares and so needs no root, while Intersect compares the length itself.
 */
namespace GeneratedCommon.CommonTypes.Shapes;

[Record, Fast]
public partial record struct Circle
{
    [Field(0)] public Point Center { get; set; }

    [Field(1)] public float Radius { get; set; }

    /// <summary>Touching isn't enough.</summary>
    public readonly bool Intersect(Circle other) => (other.Center - Center).Length < other.Radius + Radius;

    /// <summary>The edge counts.</summary>
    public readonly bool Contains(Point p) => (p - Center).LengthSquared <= Radius * Radius;

    public readonly void Deconstruct(out Point center, out float radius) => (center, radius) = (Center, Radius);

    /// <summary>
    /// Compares the floats with ==, so a circle with a NaN radius doesn't even equal itself.
    /// </summary>
    public readonly bool Equals(Circle other) => Center == other.Center && Radius == other.Radius;

    public override readonly int GetHashCode() => Center.GetHashCode() ^ Radius.GetHashCode();
}
