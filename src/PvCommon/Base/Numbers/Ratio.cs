/*
 * Stores a proportion as an integer count, so that sums and comparisons of two ratios are exact,
 * and goes through double for quotients and products. Values may lie below zero or above the
 * whole; Clip limits them where that matters. The argument's type picks the constructor: an int is
 * a raw count and a double is a quotient to be scaled, so new(1) is one millionth but new(1.0) is
 * the whole.
 */
namespace PvCommon;

/// <summary>A proportion counted in millionths. Arithmetic fails rather than overflows.</summary>
public readonly record struct Ratio(int PerMillion)
{
    public const int Million = 1_000_000;
    public const double TenThousand = 10_000;

    public static readonly Ratio Zero = new(0);
    public static readonly Ratio Unit = new(Million);
    /// <summary>
    /// The double makes this a quotient: 1,000 times the whole, or 1,000,000,000 millionths, which
    /// still fits an int.
    /// </summary>
    public static readonly Ratio Certain = new(1000.0);
    public static readonly Ratio Infinity = new(int.MaxValue);

    /// <summary>No value means the whole.</summary>
    public Ratio(int? perMillion)
        : this(perMillion ?? Million)
    {
    }

    /// <summary>
    /// The cast drops any part below a millionth, towards zero, and throws an OverflowException for
    /// quotients beyond about 2147.48 either way.
    /// </summary>
    public Ratio(double quotient)
        : this(checked((int)(quotient * Million)))
    {
    }

    public double Quotient => (double)PerMillion / Million;

    public double Percentage => PerMillion / TenThousand;

    public static Ratio operator +(Ratio x) => x;

    public static Ratio operator -(Ratio x) => new(checked(-x.PerMillion));

    public static Ratio operator +(Ratio x, Ratio y) => new(checked(x.PerMillion + y.PerMillion));

    public static Ratio operator -(Ratio x, Ratio y) => new(checked(x.PerMillion - y.PerMillion));

    public static Ratio operator +(Ratio x, double y) => new(x.Quotient + y);

    /// <summary>
    /// Multiplying the counts directly would scale by a million twice; as quotients, 0.5 * 0.5
    /// gives 0.25, stored as 250,000.
    /// </summary>
    public static Ratio operator *(Ratio x, Ratio y) => new(x.Quotient * y.Quotient);

    public static double operator *(double x, Ratio y) => y.Quotient * x;

    public static bool operator <(Ratio x, Ratio y) => x.PerMillion < y.PerMillion;

    public static bool operator >(Ratio x, Ratio y) => x.PerMillion > y.PerMillion;

    public static bool operator <=(Ratio x, Ratio y) => x.PerMillion <= y.PerMillion;

    public static bool operator >=(Ratio x, Ratio y) => x.PerMillion >= y.PerMillion;

    public static Ratio Percent(double percent) => new(percent / 100);

    public static Ratio Percent(int percent) => new(percent * (int)TenThousand);

    /// <summary>One trial with this probability. A sure outcome draws nothing.</summary>
    public bool Check(Random random) => this > Zero && (this >= Unit || random.NextDouble() <= Quotient);

    public override string ToString() => Quotient.ToString();
}
