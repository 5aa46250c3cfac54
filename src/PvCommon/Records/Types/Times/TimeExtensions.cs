/*
 * Converts through the constants of the finer unit: multiplying on the way down, dividing on the
 * way up. From a TimeSpan, the explicit casts of the units do the work.
 */
namespace GeneratedCommon.CommonTypes;

/// <summary>Turns one unit of time into another, rounding towards zero.</summary>
public static class TimeExtensions
{
    public static TimeSpan ToTimeSpan<T>(this T duration)
        where T : IDuration<T> => new(duration.Ticks);

    public static Millisecond ToMillisecond(this TimeSpan span) => (Millisecond)span;

    public static Millisecond ToMillisecond(this Second s) => Millisecond.Second * s.Value;

    /// <summary>
    /// One minute is 60,000 ms, so more than 35,791 minutes don't fit the int.
    /// </summary>
    public static Millisecond ToMillisecond(this Minute m) => Millisecond.Minute * m.Value;

    public static Second ToSecond(this TimeSpan span) => (Second)span;

    /// <summary>
    /// Integer division drops the rest: 1,999 ms give 1 second, and -1,999 give -1.
    /// </summary>
    public static Second ToSecond(this Millisecond ms) => new(ms.Value / Millisecond.Second.Value);

    public static Second ToSecond(this Minute m) => Second.Minute * m.Value;

    public static Minute ToMinute(this TimeSpan span) => (Minute)span;

    public static Minute ToMinute(this Millisecond ms) => new(ms.Value / Millisecond.Minute.Value);

    public static Minute ToMinute(this Second s) => new(s.Value / Second.Minute.Value);
}
