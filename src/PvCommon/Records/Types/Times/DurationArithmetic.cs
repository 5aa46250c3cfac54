/*
 * Gives Millisecond, Second and Minute their operators. Arithmetic works on the raw count in the
 * unit of T, whereas comparisons use Ticks and so also accept a TimeSpan. Both sides of a sum have
 * the same unit; TimeExtensions converts beforehand.
 */
namespace GeneratedCommon.CommonTypes;

/// <inheritdoc cref="IDuration{TSelf}"/>
public static class DurationArithmetic
{
    extension<T>(T self)
        where T : struct, IDuration<T>
    {
        public static T operator +(T x, T y) => (T)(x.Value + y.Value);

        public static T operator -(T x, T y) => (T)(x.Value - y.Value);

        public static T operator *(T x, int n) => (T)(x.Value * n);

        public static T operator *(int n, T x) => x * n;

        // Cuts off the fraction: 3 times 0.5 is 1.
        public static T operator *(T x, double d) => (T)(int)(x.Value * d);

        public static T operator *(double d, T x) => x * d;

        // Divides as long because int.MinValue / -1 would throw in int.
        public static T operator /(T x, int n) => (T)(n == 0 ? 0 : (int)((long)x.Value / n));

        public static bool operator <(T x, T y) => x.Ticks < y.Ticks;

        public static bool operator >(T x, T y) => x.Ticks > y.Ticks;

        public static bool operator <=(T x, T y) => x.Ticks <= y.Ticks;

        public static bool operator >=(T x, T y) => x.Ticks >= y.Ticks;

        // Exact to the tick: one second doesn't equal a TimeSpan of 1.5 seconds.
        public static bool operator ==(T x, TimeSpan y) => x.Ticks == y.Ticks;

        public static bool operator !=(T x, TimeSpan y) => x.Ticks != y.Ticks;

        public static bool operator <(T x, TimeSpan y) => x.Ticks < y.Ticks;

        public static bool operator >(T x, TimeSpan y) => x.Ticks > y.Ticks;

        public static bool operator <=(T x, TimeSpan y) => x.Ticks <= y.Ticks;

        public static bool operator >=(T x, TimeSpan y) => x.Ticks >= y.Ticks;

        // From here on the TimeSpan stands on the left. These swap the sides and turn the sign
        // round, so the rules above stay the only ones.
        public static bool operator ==(TimeSpan x, T y) => y == x;

        public static bool operator !=(TimeSpan x, T y) => y != x;

        public static bool operator <(TimeSpan x, T y) => y > x;

        public static bool operator >(TimeSpan x, T y) => y < x;

        public static bool operator <=(TimeSpan x, T y) => y >= x;

        public static bool operator >=(TimeSpan x, T y) => y <= x;
    }
}
