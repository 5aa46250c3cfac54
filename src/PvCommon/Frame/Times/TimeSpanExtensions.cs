namespace PvCommon.Times;

/// <summary>Whole ticks and milliseconds; what is left over is cut off.</summary>
public static class TimeSpanExtensions
{
    public static long GetDeltaTicks(this TimeSpan a, TimeSpan b) => a.Ticks - b.Ticks;

    public static long GetDeltaMilliseconds(this TimeSpan a, TimeSpan b) => TicksToTotalMillisecond(a.GetDeltaTicks(b));

    public static long TicksToTotalMillisecond(long ticks) => ticks / TimeSpan.TicksPerMillisecond;

    public static long ToTotalMilliseconds(this TimeSpan span) => TicksToTotalMillisecond(span.Ticks);
}
