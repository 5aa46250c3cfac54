using System.Globalization;
using System.Numerics;

namespace GeneratedCommon.Text;

/// <summary>Writes floating-point numbers with the fewest digits that read back as the same value.</summary>
public static class DoubleConversion
{
    /// <summary>The longest text.</summary>
    public const int MaxChars = 24;

    /// <summary>Writes the number and returns the length. Numbers of more than 15 integer digits (7 for a float) take an exponent.</summary>
    public static int Format<T>(T value, Span<byte> text)
        where T : IFloatingPointIeee754<T>
    {
        if (!T.IsFinite(value))
        {
            throw new InvalidOperationException($"Text formats have no way to write {value}.");
        }

        // Adding zero takes the sign from negative zero.
        (value + T.Zero).TryFormat(text, out var length, default, CultureInfo.InvariantCulture);
        var isLong = T.Abs(value) >= T.CreateChecked(typeof(T) == typeof(float) ? 1e7 : 1e15);
        return isLong && !text[..length].Contains((byte)'E') ? AddExponent(text, length) : length;
    }

    /// <summary>Turns 1234 into 1.234E+03, which the platform does only to longer numbers.</summary>
    private static int AddExponent(Span<byte> text, int length)
    {
        var sign = text[0] == '-' ? 1 : 0;
        var point = text[..length].IndexOf((byte)'.');
        var exponent = (point < 0 ? length : point) - sign - 1;
        if (point < 0)
        {
            point = length++;
        }

        // The point moves behind the first digit, and the digits between make room for it.
        text[(sign + 1)..point].CopyTo(text[(sign + 2)..]);
        text[sign + 1] = (byte)'.';
        length = text[..length].TrimEnd((byte)'0').TrimEnd((byte)'.').Length;
        "E+"u8.CopyTo(text[length..]);
        exponent.TryFormat(text[(length + 2)..], out var digits, "00", CultureInfo.InvariantCulture);
        return length + 2 + digits;
    }
}
