/*
 * Stores a share as a whole number of hundredths and converts it to and from a float quotient.
 * WholePercentageArithmetic supplies the operators through the explicitly implemented Percent and
 * FromPercent.
 */
namespace GeneratedCommon.CommonTypes;

/// <inheritdoc cref="IWholePercentage{TSelf}"/>
[Alias<int>, Fast]
public partial struct IntPercentage : IWholePercentage<IntPercentage>
{
    public const int Denominator = 100;

    /// <summary>
    /// Drops what is finer than a hundredth; a quotient beyond int, or NaN, throws.
    /// </summary>
    public IntPercentage(float quotient)
        : this(checked((int)(quotient * Denominator)))
    {
    }

    public static IntPercentage Zero => default;

    public static IntPercentage Unit => new(Denominator);

    public readonly float Quotient => ToQuotient(Value);

    readonly int IWholePercentage<IntPercentage>.Percent => Value;

    public static float ToQuotient(int value) => value / (float)Denominator;

    public static int ToValue(float quotient) => (int)(quotient * Denominator);

    static IntPercentage IWholePercentage<IntPercentage>.FromPercent(int percent) => new(percent);
}
