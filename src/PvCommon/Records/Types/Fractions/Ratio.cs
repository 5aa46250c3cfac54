/*
 * Multiplies fractions with each other or with a number. No denominator comes in: 0.5 times 80 is
 * 40.
 */
namespace GeneratedCommon.CommonTypes;

/// <summary>A plain fraction: 1 is the whole.</summary>
[Alias<double>, Fast]
public partial struct Ratio
{
    public static Ratio operator *(Ratio x, Ratio y) => new(x.Value * y.Value);

    public static double operator *(Ratio x, double n) => x.Value * n;

    public static double operator *(double n, Ratio x) => x * n;
}
