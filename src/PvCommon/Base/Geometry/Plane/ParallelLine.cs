using PvCommon.Mathematics;

namespace PvCommon;

/// <summary>The band of points whose product with the normal lies from <see cref="M"/> to <see cref="N"/>.</summary>
public readonly record struct ParallelLine
{
    public ParallelLine(float a, float b, float m, float n) =>
        (Normal, M, N) = m < n ? (new Vector(a, b), m, n) : (new Vector(-a, -b), -m, -n);

    public Vector Normal { get; }

    public float M { get; }

    public float N { get; }

    public static ParallelLine FromPoints(Vector normal, Vector p1, Vector p2)
    {
        var unit = normal.Normalize();
        return new(unit.X, unit.Y, p1.Dot(unit), p2.Dot(unit));
    }

    public static ParallelLine Horizontal(float y1, float y2) => new(0, 1, y1, y2);

    public static ParallelLine Vertical(float x1, float x2) => new(1, 0, x1, x2);

    /// <inheritdoc cref="Contains(Vector)"/>
    public int Contains(float x, float y) => Contains(new Vector(x, y));

    /// <summary>-1 before the band, 0 within it, 1 beyond it.</summary>
    public int Contains(Vector p) => p.Dot(Normal) < M ? -1 : p.Dot(Normal) > N ? 1 : 0;

    /// <summary>Where the line crosses the two edges; not finite when it runs along them.</summary>
    public void Solve(LineSegment line, out float k1, out float k2)
    {
        double origin = line.Origin.Dot(Normal);
        var way = line.Destination.Dot(Normal) - origin;
        (k1, k2) = ((float)((M - origin) / way), (float)((N - origin) / way));
    }

    public double GetDistanceFromMTo(Vector p) => (double)p.Dot(Normal) - M;

    public double GetDistanceFromNTo(Vector p) => (double)p.Dot(Normal) - N;

    /// <summary>Unlike <see cref="Contains(Vector)"/>, takes an invalid point as outside.</summary>
    internal bool Holds(Vector p) => M <= p.Dot(Normal) && p.Dot(Normal) <= N;
}
