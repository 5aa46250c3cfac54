/*
 * Approximates sine and cosine by rounding an angle to the nearest of 256 steps and reading
 * TrigonometryTables at that index. The overloads that take radians convert to Angle first and
 * then share the lookup with those that take an Angle, so a caller can convert once and reuse the
 * step. Atan2 goes straight to the tables.
 */
using Tables = PvCommon.TrigonometryTables<double>;

namespace PvCommon;

/// <summary>Trigonometry by looking up, on a circle of 256 steps. Angles are in radians.</summary>
public static class SinCosTable
{
    public const double PI = Math.PI;
    /// <summary>
    /// Steps per radian: a turn of 2π has 256 steps, so π / 2 maps to step 64.
    /// </summary>
    public const double CosTableFactor = 128 / PI;
    public const double AtanTableFactor = 255;
#pragma warning disable IDE1006 // These two public names begin with a small letter.
    public const double invCosTableFactor = PI / 128;
    public const double invAtanTableFactor = 1 / AtanTableFactor;
#pragma warning restore IDE1006

    /// <summary>A half goes to the even neighbour.</summary>
    public static int Round(double x) => (int)Math.Round(x);

    public static double Cos(double theta) => Cos((Angle)theta);

    public static double Cos(Angle angle) => Tables.Cos(angle.Index);

    public static double Sin(double theta) => Sin((Angle)theta);

    public static double Sin(Angle angle) => Tables.Sin(angle.Index);

    public static (double Sin, double Cos) SinCos(double theta) => (Sin(theta), Cos(theta));

    public static void SinCos(double theta, out double sin, out double cos) => SinCos((Angle)theta, out sin, out cos);

    public static void SinCos(Angle angle, out double sin, out double cos) => (sin, cos) = (Sin(angle), Cos(angle));

    public static double Atan2(double y, double x) => Tables.Atan2(y, x);

    /// <summary>One of the 256 steps.</summary>
    public readonly record struct Angle(byte Index)
    {
        public static explicit operator Angle(double angle) => FromRadian(angle);

        /// <summary>
        /// The byte cast keeps the low eight bits, which wraps whole turns: -π / 2 rounds to -64
        /// and becomes 192, and 2π gives 256 and becomes 0.
        /// </summary>
        public static Angle FromRadian(double angle) => new((byte)Round(angle * CosTableFactor));

        public static Angle FromDegree(double angle) => new((byte)Round(angle * 256 / 360));

        /// <summary>
        /// The result lies from 0 to just below 2π, so -π / 2, held as step 192, comes back as 3π /
        /// 2.
        /// </summary>
        public double ToRadian() => Index * invCosTableFactor;

        public override string ToString() => Index.ToString();
    }
}
