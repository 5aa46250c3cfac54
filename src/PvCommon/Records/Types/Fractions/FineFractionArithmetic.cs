/*
 * Gives int-backed fractions such as Permyriad and PerMillion their operators, all working on the
 * raw count and scaled by T.Unit where two factors meet.
 */
namespace GeneratedCommon.CommonTypes;

/// <inheritdoc cref="IFineFraction{TSelf}"/>
public static class FineFractionArithmetic
{
    extension<T>(T self)
        where T : struct, IFineFraction<T>
    {
        public static T operator +(T x) => x;

        public static T operator -(T x) => (T)checked(-x.Value);

        public static T operator +(T x, T y) => (T)checked(x.Value + y.Value);

        public static T operator -(T x, T y) => (T)checked(x.Value - y.Value);

        // The long product keeps 500,000 * 500,000 from overflowing; divided by a unit of
        // 1,000,000, it gives 250,000. The division drops the remainder.
        public static T operator *(T x, T y) => (T)(int)((long)x.Value * y.Value / T.Unit.Value);

        public static double operator *(T x, double n) => x.Value * n / T.Unit.Value;

        public static double operator *(double n, T x) => x * n;

        public static bool operator <(T x, T y) => x.Value < y.Value;

        public static bool operator >(T x, T y) => y < x;

        public static bool operator <=(T x, T y) => !(y < x);

        public static bool operator >=(T x, T y) => !(x < y);
    }
}
