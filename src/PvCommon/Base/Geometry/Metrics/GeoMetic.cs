namespace PvCommon.Geometry;

/// <summary>The way over the globe, in square kilometres.</summary>
public readonly struct GeoMetic : IMetric<float, GeoLocation>, IAxisMetric<float>, IEqualityComparer<GeoLocation>
{
    public float DistanceSquared(GeoLocation a, GeoLocation b)
    {
        var distance = GeoUtils.Distance(a.Latitude, a.Longitude, b.Latitude, b.Longitude, 'K');
        return (float)(distance * distance);
    }

    public bool Equals(GeoLocation x, GeoLocation y) => x.Latitude == y.Latitude && x.Longitude == y.Longitude;

    public int GetHashCode(GeoLocation location) => HashCode.Combine(location.Latitude, location.Longitude);

    // Only the latitude counts: a far longitude can be near, across the date line or a pole.
    float IAxisMetric<float>.LeastDistanceSquared(float a, float b, int axis) => axis == 0 ? DistanceSquared(new(a, 0), new(b, 0)) : 0;
}
