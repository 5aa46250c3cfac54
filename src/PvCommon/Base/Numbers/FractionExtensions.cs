using System.Numerics;

namespace PvCommon.Common;

public static class FractionExtensions
{
    /// <summary>Not clamped, and no number for 0 of 0: whoever shows a bar guards against a total of 0.</summary>
    public static double ToProgress<T>(this Fraction<T> fraction)
        where T : INumber<T> => new ValueFraction<T>(fraction.Top, fraction.Bottom).ToProgress();
}
