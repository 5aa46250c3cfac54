namespace PvCommon.Geometry;

/// <summary>A metric under which the point of a box that is closest on every axis need not be its nearest.</summary>
internal interface ICurvedMetric<T, TArray>
{
    /// <summary>No point of the box is nearer to the target than this.</summary>
    T LeastDistanceSquared(TArray closestOnEveryAxis, TArray target);
}
