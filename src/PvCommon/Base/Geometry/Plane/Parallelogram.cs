using PvCommon.Mathematics;

namespace PvCommon;

/// <summary>What two bands have in common, edges included.</summary>
public sealed class Parallelogram
{
    /// <summary>From three corners in a row.</summary>
    public Parallelogram(Vector p1, Vector p2, Vector p3)
    {
        (Corner1, Corner2, Corner3, Corner4) = (p1, p2, p3, p1 + (p3 - p2));
        Side1 = ParallelLine.FromPoints(Vector.GetNormal(p1, p2), p1, p3);
        Side2 = ParallelLine.FromPoints(Vector.GetNormal(p2, p3), p1, p3);
    }

    /// <summary>An upright box from two opposite corners.</summary>
    public Parallelogram(Vector p1, Vector p2)
    {
        (Corner1, Corner2, Corner3, Corner4) = (p1, new(p1.X, p2.Y), p2, new(p2.X, p1.Y));
        Side1 = ParallelLine.Horizontal(p1.Y, p2.Y);
        Side2 = ParallelLine.Vertical(p1.X, p2.X);
    }

    public Parallelogram(float x1, float y1, float x2, float y2, float x3, float y3)
        : this(new(x1, y1), new(x2, y2), new(x3, y3))
    {
    }

    public Parallelogram(float x1, float y1, float x2, float y2)
        : this(new(x1, y1), new(x2, y2))
    {
    }

    public Vector Corner1 { get; }

    public Vector Corner2 { get; }

    public Vector Corner3 { get; }

    public Vector Corner4 { get; }

    public ParallelLine Side1 { get; }

    public ParallelLine Side2 { get; }

    public bool Contains(Vector p) => Side1.Holds(p) && Side2.Holds(p);

    /// <summary>The part of the segment that lies inside.</summary>
    public QuadraticRoots Solve(LineSegment line)
    {
        // Narrowing by each band tests no computed point, so rounding can't lose a crossing at a corner.
        var (entry, exit) = (0f, 1f);
        foreach (var side in (ReadOnlySpan<ParallelLine>)[Side1, Side2])
        {
            if (!side.Holds(line.Origin) || !side.Holds(line.Destination))
            {
                side.Solve(line, out var k1, out var k2);
                (entry, exit) = (Math.Max(entry, Math.Min(k1, k2)), Math.Min(exit, Math.Max(k1, k2)));
            }
        }

        return entry <= exit ? new(entry, exit) : new(float.NaN, float.NaN);
    }
}
