using System.Runtime.InteropServices;

namespace PvCommon.Geometry;

public readonly struct GeoLocationAccessor : IFixedArrayAccessor<float, GeoLocation>
{
    public static int Length => 2;

    public static GeoLocation New() => default;

    public static Span<float> AsSpan(ref GeoLocation array) => MemoryMarshal.CreateSpan(ref array.Latitude, Length);

    public static ref float At(ref GeoLocation array, int i) => ref AsSpan(ref array)[i];
}
