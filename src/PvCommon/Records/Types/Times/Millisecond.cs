/*
 * Counts milliseconds in an int, which reaches not quite 25 days. The larger constants build on
 * Second through DurationArithmetic.
 */
namespace GeneratedCommon.CommonTypes;

[Alias<int>, Fast]
public partial struct Millisecond : IDuration<Millisecond>
{
    public static Millisecond Second => new(1000);

    public static Millisecond Minute => 60 * Second;

    public static Millisecond Hour => 60 * Minute;

    /// <summary>
    /// TicksPerMillisecond is a long, so the product is too.
    /// </summary>
    public readonly long Ticks => Value * TimeSpan.TicksPerMillisecond;

    public static explicit operator TimeSpan(Millisecond x) => new(x.Ticks);

    public static explicit operator Millisecond(TimeSpan span) => new((int)(span.Ticks / TimeSpan.TicksPerMillisecond));
}
