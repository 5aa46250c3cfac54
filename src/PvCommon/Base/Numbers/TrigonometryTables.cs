/*
 * Answers cosine, sine and two-argument arctangent from 256-entry tables, which Tabulate fills
 * once for each number type T, so angles are only as fine as the table steps.
 */
using System.Numerics;

namespace PvCommon;

/// <summary>The tables of both precisions. Every product is taken in the table's own precision.</summary>
internal static class TrigonometryTables<T>
    where T : IFloatingPointIeee754<T>
{
    private static readonly T[] Cosines = Tabulate(Math.Cos, SinCosTable.invCosTableFactor);
    private static readonly T[] Arctangents = Tabulate(Math.Atan, SinCosTable.invAtanTableFactor);

    public static T Cos(byte step) => Cosines[step];

    /// <summary>
    /// A sine is the cosine a quarter turn back, 64 of 256 steps; the byte cast wraps, so step 0
    /// reads entry 192.
    /// </summary>
    public static T Sin(byte step) => Cosines[(byte)(step - 64)];

    public static T Atan2(T y, T x)
    {
        var (width, height) = (T.Abs(x), T.Abs(y));
        if (T.IsZero(width) && T.IsZero(height))
        {
            return T.Zero;
        }

        // Dividing the smaller side by the larger keeps the ratio within 0 to 1; steeper angles
        // are taken as a quarter turn less their complement.
        var acute = width > height ? Atan(height / width) : T.Pi / T.CreateChecked(2) - Atan(width / height);
        var angle = x < T.Zero ? T.Pi - acute : acute;
        return y < T.Zero ? -angle : angle;
    }

    private static T Atan(T ratio) => Arctangents[byte.CreateSaturating(T.Round(ratio * T.CreateChecked(SinCosTable.AtanTableFactor)))];

    private static T[] Tabulate(Func<double, double> function, double step) =>
        [.. Enumerable.Range(0, 256).Select(i => T.CreateChecked(function(double.CreateChecked(T.CreateChecked(i) * T.CreateChecked(step)))))];
}
