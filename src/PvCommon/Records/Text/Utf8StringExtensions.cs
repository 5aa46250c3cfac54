using System.Globalization;
using System.Numerics;

namespace GeneratedCommon.Text;

/// <summary>Turns the words of a text format into values.</summary>
public static class Utf8StringExtensions
{
    /// <summary>The integer that the word spells; 0 for no word. Numbers above the signed range keep their 64 bits.</summary>
    public static long GetInt(this Utf8String word) =>
        word.TryGetInt(out var value) ? value : throw new FormatException($"'{word}' isn't a whole number of 64 bits.");

    /// <summary>The number that the word spells; 0 for no word.</summary>
    public static double GetFloat(this Utf8String word) =>
        word.TryGetFloat<double>(out var value) ? value : throw new FormatException($"'{word}' isn't a number that fits a double.");

    public static bool EqualsTrue(this Utf8String word) => word.Buffer.AsSpan().SequenceEqual("true"u8);

    public static bool EqualsFalse(this Utf8String word) => word.Buffer.AsSpan().SequenceEqual("false"u8);

    public static bool EqualsNull(this Utf8String word) => word.Buffer.AsSpan().SequenceEqual("null"u8);

    internal static bool TryGetInt(this Utf8String word, out long value)
    {
        value = 0;
        if (word.Length == 0 || long.TryParse(word.Buffer, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out value))
        {
            return true;
        }

        var isUnsigned = ulong.TryParse(word.Buffer, NumberStyles.None, CultureInfo.InvariantCulture, out var unsigned);
        value = (long)unsigned;
        return isUnsigned;
    }

    internal static bool TryGetFloat<T>(this Utf8String word, out T value)
        where T : IFloatingPointIeee754<T>
    {
        value = T.Zero;
        return word.Length == 0 || (T.TryParse(word.Buffer, NumberStyles.Float, CultureInfo.InvariantCulture, out value!) && T.IsFinite(value));
    }
}
