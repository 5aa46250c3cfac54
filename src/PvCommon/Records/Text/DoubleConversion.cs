using System.Globalization;
using System.Numerics;

namespace GeneratedCommon.Text;

/// <summary>Finds the fewest digits that read back as the same floating-point number.</summary>
public static class DoubleConversion
{
    /// <summary>False for what has no digits: the infinities and what is not a number. Zero loses its sign.</summary>
    public static bool ToString<T>(T v, out NumberStringBuffer buffer)
        where T : IFloatingPointIeee754<T>
    {
        if (!T.IsFinite(v))
        {
            buffer = T.IsNaN(v) ? NumberStringBuffer.NaN : T.IsNegative(v) ? NumberStringBuffer.NegativeInfinity : NumberStringBuffer.PositiveInfinity;
            return false;
        }

        if (T.IsZero(v))
        {
            buffer = NumberStringBuffer.Zero;
            return true;
        }

        Span<byte> digits = stackalloc byte[NumberStringBuffer.MaxDigits];
        FindDigits(T.Abs(v), digits, out var length, out var exponent);
        buffer = new NumberStringBuffer(digits[..length], exponent) { IsNegative = T.IsNegative(v), IsSinglePrecision = typeof(T) == typeof(float) };
        return true;
    }

    /// <summary>The digits of a positive number, which is their value times ten to the power of the exponent.</summary>
    public static void ToString(double v, bool isSinglePrecision, Span<byte> digits, out int length, out int decimalExponent)
    {
        if (isSinglePrecision)
        {
            FindDigits((float)v, digits, out length, out decimalExponent);
        }
        else
        {
            FindDigits(v, digits, out length, out decimalExponent);
        }
    }

    /// <summary>The platform's own text has the fewest digits already, but its own idea of when to use an exponent.</summary>
    private static void FindDigits<T>(T v, Span<byte> digits, out int length, out int exponent)
        where T : IFloatingPointIeee754<T>
    {
        if (!T.IsFinite(v) || v <= T.Zero)
        {
            throw new ArgumentOutOfRangeException(nameof(v), v, "Only a finite, positive number has digits.");
        }

        Span<byte> text = stackalloc byte[NumberStringBuffer.MaxChars];
        v.TryFormat(text, out var written, default, CultureInfo.InvariantCulture);
        text = text[..written];
        exponent = 0;
        if (text.IndexOf((byte)'E') is >= 0 and var mark)
        {
            exponent = int.Parse(text[(mark + 1)..], CultureInfo.InvariantCulture);
            text = text[..mark];
        }

        if (text.IndexOf((byte)'.') is >= 0 and var point)
        {
            exponent -= text.Length - point - 1;
            text[(point + 1)..].CopyTo(text[point..]);
            text = text[..^1];
        }

        text = text.TrimStart((byte)'0');
        length = text.TrimEnd((byte)'0').Length;
        exponent += text.Length - length;
        text[..length].CopyTo(digits);
    }
}
