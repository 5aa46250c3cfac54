using PvCommon.Mathematics;

namespace PvCommon;

/// <summary>Where a segment enters and leaves a shape, from 0 to 1 along the segment; not a number when it misses.</summary>
public readonly record struct QuadraticRoots(float Origin, float Destination)
{
    public Vector IntersectionToOrigin(LineSegment line) => line.PointAt(Origin);

    public Vector IntersectionToDestination(LineSegment line) => line.PointAt(Destination);
}
