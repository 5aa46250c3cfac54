/*
 * Stores whole hundredths in a short, with operators from WholePercentageArithmetic.
 */
namespace GeneratedCommon.CommonTypes;

/// <inheritdoc cref="IWholePercentage{TSelf}"/>
[Alias<short>, Fast]
public partial struct ShortPercentage : IWholePercentage<ShortPercentage>
{
    public const int Denominator = 100;

    /// <summary>Keeps the low 16 bits.</summary>
    public ShortPercentage(int value)
        : this((short)value)
    {
    }

    /// <summary>
    /// The comparison comes before the cast because truncation would let 32,767.5 pass as 32,767.
    /// NaN fails it too, and the checked cast catches values too far below zero.
    /// </summary>
    public ShortPercentage(float quotient)
        : this(quotient * Denominator is <= short.MaxValue and var percent ? checked((short)percent) : throw new OverflowException())
    {
    }

    public static ShortPercentage Zero => default;

    public static ShortPercentage Unit => new(Denominator);

    public readonly float Quotient => IntPercentage.ToQuotient(Value);

    readonly int IWholePercentage<ShortPercentage>.Percent => Value;

    /// <summary>
    /// Takes the int constructor, so a result of 40,000 becomes -25,536.
    /// </summary>
    static ShortPercentage IWholePercentage<ShortPercentage>.FromPercent(int percent) => new(percent);
}
