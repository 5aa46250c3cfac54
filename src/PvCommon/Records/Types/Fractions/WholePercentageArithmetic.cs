/*
 * Gives IntPercentage and ShortPercentage their operators: each reads Percent, calculates in int
 * or float, and goes back through FromPercent unless the result is a float.
 */
namespace GeneratedCommon.CommonTypes;

/// <inheritdoc cref="IWholePercentage{TSelf}"/>
public static class WholePercentageArithmetic
{
    extension<T>(T self)
        where T : struct, IWholePercentage<T>
    {
        public static T operator +(T x) => x;

        public static T operator -(T x) => T.FromPercent(-x.Percent);

        public static T operator +(T x, T y) => T.FromPercent(x.Percent + y.Percent);

        public static T operator -(T x, T y) => T.FromPercent(x.Percent - y.Percent);

        // Hundredths times hundredths need one division by 100: 150 * 50 / 100 is 75.
        public static T operator *(T x, T y) => T.FromPercent(x.Percent * y.Percent / IntPercentage.Denominator);

        public static T operator *(T x, int n) => T.FromPercent(x.Percent * n);

        public static T operator *(int n, T x) => x * n;

        // The operand's type decides: 50 percent times 3 is 150 percent, but times 3f it is 1.5.
        public static float operator *(T x, float n) => x.Percent * n / IntPercentage.Denominator;

        public static float operator *(float n, T x) => x * n;
    }
}
