namespace PvCommon.Geometry;

/// <summary>A metric that can tell from one coordinate how near two points are at best, which lets a search skip a side cheaply.</summary>
internal interface IAxisMetric<T>
{
    T LeastDistanceSquared(T a, T b, int axis);
}
