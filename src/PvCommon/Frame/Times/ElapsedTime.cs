/*
 * Wraps a TimeSpan so that a point in elapsed time and a mere duration are different types.
 * Shifting a point by a span gives a point, while the difference of two points gives a span.
 * Comparisons and text come straight from the wrapped value.
 */
using GeneratedCommon.CommonTypes;

namespace PvCommon.Times;

/// <summary>Time that has passed since a start.</summary>
public readonly record struct ElapsedTime(TimeSpan Value)
{
    /// <summary>
    /// Ticks are 100 nanoseconds each, so 10,000,000 make one second.
    /// </summary>
    public ElapsedTime(long ticks)
        : this(new TimeSpan(ticks))
    {
    }

    public long Ticks => Value.Ticks;

    public double TotalMilliseconds => Value.TotalMilliseconds;

    public double TotalSeconds => Value.TotalSeconds;

    public double TotalMinutes => Value.TotalMinutes;

    public static implicit operator ElapsedTime(ElapsedTimeAlias stored) => new(stored.Value);

    public static implicit operator ElapsedTimeAlias(ElapsedTime elapsed) => new(elapsed.Value);

    /// <summary>
    /// Explicit, so that a duration is not taken for a point in time unnoticed.
    /// </summary>
    public static explicit operator ElapsedTime(TimeSpan value) => new(value);

    public static explicit operator TimeSpan(ElapsedTime elapsed) => elapsed.Value;

    public static bool operator <(ElapsedTime left, ElapsedTime right) => left.Value < right.Value;

    public static bool operator >(ElapsedTime left, ElapsedTime right) => left.Value > right.Value;

    public static bool operator <=(ElapsedTime left, ElapsedTime right) => left.Value <= right.Value;

    public static bool operator >=(ElapsedTime left, ElapsedTime right) => left.Value >= right.Value;

    public static ElapsedTime operator +(ElapsedTime elapsed, TimeSpan span) => new(elapsed.Value + span);

    public static ElapsedTime operator -(ElapsedTime elapsed, TimeSpan span) => new(elapsed.Value - span);

    /// <summary>
    /// 5 s minus 3 s gives 2 s; the result is negative when left is earlier.
    /// </summary>
    public static TimeSpan operator -(ElapsedTime left, ElapsedTime right) => left.Value - right.Value;

    public override string ToString() => Value.ToString();
}
