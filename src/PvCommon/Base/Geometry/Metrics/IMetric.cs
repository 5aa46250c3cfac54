namespace PvCommon.Geometry;

/// <summary>Measures between two points. It answers the square, so that no root is ever taken.</summary>
public interface IMetric<T, TArray>
    where TArray : IFixedArray<T>
{
    T DistanceSquared(TArray a, TArray b);
}
