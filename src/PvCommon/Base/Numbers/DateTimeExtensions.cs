namespace PvCommon;

public static class DateTimeExtensions
{
    /// <summary>The instant part of the way to another, in UTC. The two ends keep their offsets.</summary>
    public static DateTimeOffset Interpolate(this DateTimeOffset origin, DateTimeOffset dest, double progress) =>
        progress switch
        {
            0 => origin,
            1 => dest,
            _ => new((long)MyMath.Interpolate(progress, origin.UtcTicks, dest.UtcTicks), TimeSpan.Zero),
        };
}
