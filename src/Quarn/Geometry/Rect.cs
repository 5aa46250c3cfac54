/*
 * Stores a corner and a size, and works out edges, centre and tests from them on each call.
 */
using System.Numerics;

namespace Quarn;

/// <summary>A rectangle as its lower corner and its size; y grows upwards.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;

    public float Top => Y + Height;

    public Vector2 Min => new(X, Y);

    public Vector2 Size => new(Width, Height);

    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    public static Rect FromCorners(Vector2 min, Vector2 max) => new(min.X, min.Y, max.X - min.X, max.Y - min.Y);

    /// <summary>
    /// The left and lower edges count as inside, the right and upper ones don't.
    /// </summary>
    public bool Contains(Vector2 point) => point.X >= X && point.X < Right && point.Y >= Y && point.Y < Top;

    /// <summary>
    /// Rectangles that only share an edge don't overlap.
    /// </summary>
    public bool Overlaps(Rect other) => X < other.Right && other.X < Right && Y < other.Top && other.Y < Top;

    /// <summary>The smallest rectangle that also reaches a point.</summary>
    public Rect Including(Vector2 point) => FromCorners(Vector2.Min(Min, point), Vector2.Max(Min + Size, point));

    public Rect Intersect(Rect other)
    {
        var min = Vector2.Max(Min, other.Min);
        // The outer Max keeps the size from going negative: 0 to 2 and 5 to 6 give 5 for both
        // ends, so the width is 0.
        var max = Vector2.Max(min, Vector2.Min(Min + Size, other.Min + other.Size));
        return FromCorners(min, max);
    }
}
