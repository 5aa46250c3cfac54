namespace GeneratedCommon.CommonTypes;

/// <summary>Millionths.</summary>
[Alias<int>, Fast]
public partial struct PerMillion : IFineFraction<PerMillion>
{
    public const int Denominator = 1_000_000;

    public PerMillion(double quotient)
        : this(checked((int)(quotient * Denominator)))
    {
    }

    public static PerMillion Zero => default;

    public static PerMillion Unit => new(Denominator);

    public readonly double Quotient => (double)Value / Denominator;

    /// <summary>Adds up what two factors have beyond the whole: 1.2 and 1.3 give 1.5.</summary>
    public static PerMillion AddRatio(PerMillion a, PerMillion b) => new(a.Value + b.Value - Denominator);

    /// <summary>The same for any number of factors.</summary>
    public static PerMillion SumRatio(IEnumerable<PerMillion> ratios) => new(Denominator + ratios.Sum(static ratio => ratio.Value - Denominator));
}
