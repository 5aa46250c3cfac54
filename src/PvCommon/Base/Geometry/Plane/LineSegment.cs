using PvCommon.Mathematics;

namespace PvCommon;

public readonly record struct LineSegment(Vector Origin, Vector Destination)
{
    public Vector Direction => (Destination - Origin).Normalize();

    public Vector Normal => new(-Direction.Y, Direction.X);

    /// <summary>The origin at 0, the destination at 1, and the line's continuation beyond them.</summary>
    public Vector PointAt(float k) => Origin.Interpolate(Destination, k);

    /// <summary>The distance from the endless line, positive to its left.</summary>
    public double GetDistanceTo(Vector p) => (p - Origin).Dot(Normal);
}
