/*
 * Describes an upright rectangle by its corner and size, and derives the other edges from them.
 * Bottom is Top plus Height, so y grows downwards.
 */
namespace GeneratedCommon.CommonTypes.Shapes;

/// <summary>Its edges belong to it.</summary>
[Record, Fast]
public partial record struct Rectangle
{
    [Field(0)] public float Left { get; set; }

    [Field(1)] public float Top { get; set; }

    [Field(2)] public float Width { get; set; }

    [Field(3)] public float Height { get; set; }

    public readonly float Right => Left + Width;

    public readonly float Bottom => Top + Height;

    public readonly Point Center => new(Left + Width * 0.5f, Top + Height * 0.5f);

    /// <summary>
    /// Treats the point as a rectangle without size, so the edge rule of Intersect holds here too.
    /// </summary>
    public readonly bool Contains(Point p) => Intersect(new Rectangle(p.X, p.Y, 0, 0));

    /// <summary>
    /// On both axes each range must begin no later than the other ends: 0 to 10 meets 10 to 20.
    /// With a negative Width, no point is contained.
    /// </summary>
    public readonly bool Intersect(Rectangle other) => other.Left <= Right && Left <= other.Right && other.Top <= Bottom && Top <= other.Bottom;

    public readonly void Deconstruct(out float left, out float top, out float width, out float height) => (left, top, width, height) = (Left, Top, Width, Height);

    public readonly bool Equals(Rectangle other) => (Left, Top, Width, Height) == (other.Left, other.Top, other.Width, other.Height);

    public override readonly int GetHashCode() => Left.GetHashCode() ^ Top.GetHashCode() ^ Width.GetHashCode() ^ Height.GetHashCode();
}
