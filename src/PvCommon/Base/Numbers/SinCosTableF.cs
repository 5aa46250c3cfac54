/*
 * Offers the table lookup for float callers, reading TrigonometryTables<float> so that results
 * need no narrowing. Radians become an Angle, whose index selects the entry, and Atan2 is passed
 * on directly. The constants and Round come from SinCosTable, which keeps the scale and the
 * rounding of both classes alike. Angle is a separate type from the one in SinCosTable, although
 * both count the same steps.
 */
using Tables = PvCommon.TrigonometryTables<float>;

namespace PvCommon;

/// <summary><see cref="SinCosTable"/> in single precision.</summary>
public static class SinCosTableF
{
    public const float PI = (float)SinCosTable.PI;
    public const float CosTableFactor = (float)SinCosTable.CosTableFactor;
    public const float AtanTableFactor = (float)SinCosTable.AtanTableFactor;
#pragma warning disable IDE1006 // These two public names begin with a small letter.
    public const float invCosTableFactor = (float)SinCosTable.invCosTableFactor;
    public const float invAtanTableFactor = (float)SinCosTable.invAtanTableFactor;
#pragma warning restore IDE1006

    /// <summary>
    /// Halves go to the even neighbour here too: 2.5 gives 2 and 3.5 gives 4.
    /// </summary>
    public static int Round(float x) => SinCosTable.Round(x);

    public static float Cos(float theta) => Cos((Angle)theta);

    public static float Cos(Angle angle) => Tables.Cos(angle.Index);

    public static float Sin(float theta) => Sin((Angle)theta);

    public static float Sin(Angle angle) => Tables.Sin(angle.Index);

    public static (float Sin, float Cos) SinCos(float theta) => (Sin(theta), Cos(theta));

    public static void SinCos(float theta, out float sin, out float cos) => SinCos((Angle)theta, out sin, out cos);

    public static void SinCos(Angle angle, out float sin, out float cos) => (sin, cos) = (Sin(angle), Cos(angle));

    public static float Atan2(float y, float x) => Tables.Atan2(y, x);

    /// <summary>One of the 256 steps.</summary>
    public readonly record struct Angle(byte Index)
    {
        public static explicit operator Angle(float angle) => FromRadian(angle);

        /// <summary>
        /// Rounding comes before the wrap, so an angle just short of a full turn can land on step
        /// 0: 6.28 scales to about 255.87, rounds to 256 and wraps.
        /// </summary>
        public static Angle FromRadian(float angle) => new((byte)Round(angle * CosTableFactor));

        /// <summary>
        /// 360 degrees make 256 steps: 90 gives 64, and -90 gives -64, which wraps to 192.
        /// </summary>
        public static Angle FromDegree(float angle) => new((byte)Round(angle * 256 / 360));

        public float ToRadian() => Index * invCosTableFactor;

        public override string ToString() => Index.ToString();
    }
}
