/*
 * Fixes Point's coordinates to float, and nested within, GeoLocation keys and their metric.
 */
namespace PvCommon.Geometry;

public abstract class Float : Point<float, FloatArithmetic>
{
    public abstract class Geo : Dimension<GeoLocation, GeoLocationAccessor>
    {
        public abstract class Geodesics : Metric<GeoMetic>;
    }
}
