namespace PvCommon.Geometry;

public static class GeoUtils
{
    /// <summary>The way along a great circle: in kilometres for 'K', nautical miles for 'N', else statute miles.</summary>
    public static double Distance(double lat1, double lon1, double lat2, double lon2, char unit)
    {
        var (sin1, cos1) = Math.SinCos(Deg2rad(lat1));
        var (sin2, cos2) = Math.SinCos(Deg2rad(lat2));

        // For equal or opposite places, rounding can carry the cosine out of its range.
        var cosine = Math.Clamp(sin1 * sin2 + cos1 * cos2 * Math.Cos(Deg2rad(lon1 - lon2)), -1, 1);
        var miles = Rad2deg(Math.Acos(cosine)) * 60 * 1.1515;
        return unit switch
        {
            'K' => miles * 1.609344,
            'N' => miles * 0.8684,
            _ => miles,
        };
    }

    public static double Deg2rad(double deg) => deg * Math.PI / 180;

    public static double Rad2deg(double rad) => rad / Math.PI * 180;
}
