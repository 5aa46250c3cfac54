/*
 * Counts whole minutes in an int and converts to and from TimeSpan.
 */
namespace GeneratedCommon.CommonTypes;

[Alias<int>, Fast]
public partial struct Minute : IDuration<Minute>
{
    public static Minute Hour => new(60);

    public readonly long Ticks => Value * TimeSpan.TicksPerMinute;

    public static explicit operator TimeSpan(Minute x) => new(x.Ticks);

    /// <summary>
    /// Drops started minutes: 90 seconds give 1.
    /// </summary>
    public static explicit operator Minute(TimeSpan span) => new((int)span.TotalMinutes);
}
