/*
 * Counts ten-thousandths in an int. FineFractionArithmetic supplies the operators by way of Unit,
 * while the Division methods build a share straight from two amounts.
 */
namespace GeneratedCommon.CommonTypes;

/// <summary>Ten-thousandths.</summary>
[Alias<int>, Fast]
public partial struct Permyriad : IFineFraction<Permyriad>
{
    public const int Denominator = 10_000;

    /// <summary>
    /// Truncates towards zero and throws if the scaled quotient doesn't fit an int.
    /// </summary>
    public Permyriad(double quotient)
        : this(checked((int)(quotient * Denominator)))
    {
    }

    public static Permyriad Zero => default;

    public static Permyriad Unit => new(Denominator);

    public readonly double Quotient => (double)Value / Denominator;

    /// <summary>Rounds towards zero. Divided by 0, it is 0.</summary>
    public static Permyriad Division(long numerator, long denominator) => denominator == 0 ? Zero : new((int)(numerator * Denominator / denominator));

    /// <summary>
    /// Multiplies before dividing and then cuts off the rest: 1 of 3 gives 3,333.
    /// </summary>
    public static Permyriad Division(float numerator, float denominator) => new((int)(numerator * Denominator / denominator));

    public static Permyriad Division(double numerator, double denominator) => new((int)(numerator * Denominator / denominator));
}
