namespace PvCommon.Geometry;

/// <summary>A place on the globe, in degrees.</summary>
public struct GeoLocation(float latitude, float longitude) : IFixedArray<float>
{
    public float Latitude = latitude;
    public float Longitude = longitude;

    public readonly int Length => GeoLocationAccessor.Length;

    public float this[int index]
    {
        get => GeoLocationAccessor.At(ref this, index);
        set => GeoLocationAccessor.At(ref this, index) = value;
    }
}
