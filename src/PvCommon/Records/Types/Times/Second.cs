/*
 * Counts whole seconds in an int and converts to and from TimeSpan, where Ticks is calculated as a
 * long.
 */
namespace GeneratedCommon.CommonTypes;

[Alias<int>, Fast]
public partial struct Second : IDuration<Second>
{
    public static Second Minute => new(60);

    public static Second Hour => 60 * Minute;

    public readonly long Ticks => Value * TimeSpan.TicksPerSecond;

    public static explicit operator TimeSpan(Second x) => new(x.Ticks);

    /// <summary>
    /// Drops the fraction: 1.9 seconds give 1.
    /// </summary>
    public static explicit operator Second(TimeSpan span) => new((int)span.TotalSeconds);
}
