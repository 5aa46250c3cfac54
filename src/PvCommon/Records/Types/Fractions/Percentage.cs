/*
 * Keeps hundredths in a double, so fractions of a percent survive, and brings its own operators.
 * Value is 100 for the whole, whereas Quotient is 1.
 */
namespace GeneratedCommon.CommonTypes;

/// <summary>Hundredths. Times a number, it gives that share of the number.</summary>
[Alias<double>, Fast]
public partial struct Percentage
{
    public const int Denominator = 100;

    public static Percentage Zero => default;

    public static Percentage Unit => new(Denominator);

    public readonly double Quotient => Value / Denominator;

    public static Percentage operator +(Percentage x) => x;

    public static Percentage operator -(Percentage x) => new(-x.Value);

    public static Percentage operator +(Percentage x, Percentage y) => new(x.Value + y.Value);

    public static Percentage operator -(Percentage x, Percentage y) => new(x.Value - y.Value);

    /// <summary>
    /// The inner product takes the operator with a double, which already divides by 100: 50 times
    /// 20 gives 10, not 1,000.
    /// </summary>
    public static Percentage operator *(Percentage x, Percentage y) => new(x * y.Value);

    public static double operator *(Percentage x, double n) => x.Value * n / Denominator;

    public static double operator *(double n, Percentage x) => x * n;
}
