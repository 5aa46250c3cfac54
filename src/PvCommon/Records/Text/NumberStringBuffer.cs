using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text;

namespace GeneratedCommon.Text;

/// <summary>A floating-point number as decimal digits and a power of ten.</summary>
public readonly struct NumberStringBuffer
{
    /// <summary>The most digits that a double needs.</summary>
    public const int MaxDigits = 17;

    /// <summary>The longest text.</summary>
    public const int MaxChars = 24;

    public static readonly NumberStringBuffer Zero = new("0"u8, 0);
    public static readonly NumberStringBuffer PositiveInfinity = new() { IsInfinity = true };
    public static readonly NumberStringBuffer NegativeInfinity = new() { IsInfinity = true, IsNegative = true };
    public static readonly NumberStringBuffer NaN = new() { IsNaN = true };

    private readonly DigitArray _digits;

    internal NumberStringBuffer(ReadOnlySpan<byte> digits, int decimalExponent)
    {
        digits.CopyTo(_digits);
        (Length, DecimalExponent) = ((byte)digits.Length, (short)decimalExponent);
    }

    /// <summary>The characters "0" to "9".</summary>
    [UnscopedRef]
    public ReadOnlySpan<byte> Digits => _digits[..Length];

    /// <summary>How many digits there are.</summary>
    public byte Length { get; }

    /// <summary>The number is the value of its digits times ten to this power.</summary>
    public short DecimalExponent { get; }

    public bool IsNegative { get; internal init; }

    public bool IsSinglePrecision { get; internal init; }

    public bool IsInfinity { get; private init; }

    public bool IsNaN { get; private init; }

    /// <summary>Writes the number and returns the length. Numbers below 0.0001 or of more than 15 integer digits (7 for a float) take an exponent.</summary>
    public int Format(Span<byte> text)
    {
        var length = 0;
        Append(text, ref length, IsNegative ? "-"u8 : default);
        var point = DecimalExponent + Length;
        if (IsNaN || IsInfinity)
        {
            Append(text, ref length, IsNaN ? "NaN"u8 : "Infinity"u8);
        }
        else if (point < -3 || point > (IsSinglePrecision ? 7 : 15))
        {
            AppendDigits(text, ref length, point: 1);
            Append(text, ref length, point > 0 ? "E+"u8 : "E-"u8);
            Math.Abs(point - 1).TryFormat(text[length..], out var written, "D2", CultureInfo.InvariantCulture);
            length += written;
        }
        else
        {
            AppendDigits(text, ref length, point);
        }

        return length;
    }

    public byte[] GetUtf8Bytes()
    {
        Span<byte> text = stackalloc byte[MaxChars];
        return [.. text[..Format(text)]];
    }

    public override string ToString() => Encoding.UTF8.GetString(GetUtf8Bytes());

    private static void Append(Span<byte> text, ref int length, ReadOnlySpan<byte> part)
    {
        part.CopyTo(text[length..]);
        length += part.Length;
    }

    /// <summary>Writes the digits with the point behind so many of them; zeros fill the gap where it lies outside.</summary>
    private void AppendDigits(Span<byte> text, ref int length, int point)
    {
        var zeros = "000000000000000"u8;
        if (point >= Length)
        {
            Append(text, ref length, Digits);
            Append(text, ref length, zeros[..(point - Length)]);
        }
        else
        {
            Append(text, ref length, point > 0 ? Digits[..point] : "0"u8);
            Append(text, ref length, "."u8);
            Append(text, ref length, zeros[..Math.Max(0, -point)]);
            Append(text, ref length, Digits[Math.Max(0, point)..]);
        }
    }

    [InlineArray(MaxDigits)]
    private struct DigitArray
    {
        private byte _first;
    }
}
