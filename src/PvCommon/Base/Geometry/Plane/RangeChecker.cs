using PvCommon.Mathematics;

namespace PvCommon;

/// <summary>A box around a movable centre that tells where a line leaves it, and how far the line goes on.</summary>
public sealed class RangeChecker(Vector radius)
{
    private Parallelogram? _range;

    public RangeChecker(Mathematics.Range range)
        : this(new Vector(range.Width / 2, range.Height / 2)) => Center = range.Center;

    /// <summary>Half the width and half the height.</summary>
    public Vector Radius { get; } = radius;

    public Vector Center
    {
        get;
        set => (field, _range) = (value, null);
    }

    public Parallelogram Range => _range ??= new(Center - Radius, Center + Radius);

    /// <summary>Checks the way from the centre. A target inside is its own intersection.</summary>
    public void Check(Vector target, out Vector intersection, out PolarVector direction) =>
        Check(new LineSegment(Center, target), out _, out _, out intersection, out direction);

    /// <summary>All four are invalid when the line misses the box.</summary>
    public void Check(
        LineSegment line,
        out Vector intersectionToOrigin,
        out PolarVector directionToOrigin,
        out Vector intersectionToDestination,
        out PolarVector directionToDestination)
    {
        var roots = Range.Solve(line);
        intersectionToOrigin = roots.IntersectionToOrigin(line);
        intersectionToDestination = roots.IntersectionToDestination(line);
        directionToOrigin = new(intersectionToOrigin, line.Origin);
        directionToDestination = new(intersectionToDestination, line.Destination);
    }
}
