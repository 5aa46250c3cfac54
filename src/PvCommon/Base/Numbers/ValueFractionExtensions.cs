/*
 * Turns a fraction into a double, converting both parts before dividing so that integers 1 and 4
 * give 0.25.
 */
using System.Numerics;

namespace PvCommon;

public static class ValueFractionExtensions
{
    /// <inheritdoc cref="Common.FractionExtensions.ToProgress"/>
    public static double ToProgress<T>(this ValueFraction<T> fraction)
        where T : INumber<T> => double.CreateChecked(fraction.Top) / double.CreateChecked(fraction.Bottom);
}
