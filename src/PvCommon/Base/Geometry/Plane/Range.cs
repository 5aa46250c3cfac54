/*
 * Keeps a box as its lower and upper bounds, which each constructor path puts in order, so width
 * and height don't come out negative. The FromCenter overloads all end in the one that subtracts
 * and adds a radius vector.
 */
namespace PvCommon.Mathematics;

/// <summary>An upright box, edges included. Its corners may be given in any order.</summary>
public readonly record struct Range
{
    /// <summary>
    /// Corners (1, 5) and (4, 2) become X1 = 1, Y1 = 2, X2 = 4, Y2 = 5.
    /// </summary>
    public Range(float x1, float y1, float x2, float y2) =>
        (X1, Y1, X2, Y2) = (Math.Min(x1, x2), Math.Min(y1, y2), Math.Max(x1, x2), Math.Max(y1, y2));

    public Range(Vector p, Vector q)
        : this(p.X, p.Y, q.X, q.Y)
    {
    }

    public float X1 { get; }

    public float Y1 { get; }

    public float X2 { get; }

    public float Y2 { get; }

    public Vector Center => new((X1 + X2) / 2, (Y1 + Y2) / 2);

    public float Width => X2 - X1;

    public float Height => Y2 - Y1;

    public static Range FromCenter(Vector center, float radius) => FromCenter(center, radius, radius);

    public static Range FromCenter(Vector center, float radiusX, float radiusY) => FromCenter(center, new Vector(radiusX, radiusY));

    public static Range FromCenter(Vector center, Vector radius) => new(center - radius, center + radius);

    /// <summary>
    /// A coordinate that is not a number fails its comparisons and so lies outside.
    /// </summary>
    public bool Contains(float x, float y) => X1 <= x && x <= X2 && Y1 <= y && y <= Y2;

    public bool Contains(Vector p) => Contains(p.X, p.Y);
}
