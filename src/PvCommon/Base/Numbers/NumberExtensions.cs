using System.Numerics;
using System.Text;

namespace PvCommon;

/// <summary>Makes the number texts that screens show, in the current culture.</summary>
public static class NumberExtensions
{
    /// <summary>A whole number with group separators.</summary>
    public static string ToSeparateString<T>(this T self)
        where T : INumber<T> => FormatRounded(self, "N0");

    /// <summary>A percentage with exactly so many decimals; 1 is 100 percent.</summary>
    public static string ToPercentage<T>(this T self, int significantFigures)
        where T : INumber<T> => FormatRounded(self, $"P{significantFigures}");

    /// <summary>At most so many decimals, without zeros at the end.</summary>
    public static string ToDecimalString<T>(this T self, int significantFigures)
        where T : INumber<T> => self.ToString("0." + new string('#', significantFigures), null);

    /// <summary>At least so many digits.</summary>
    public static string ToZeroPadding<T>(this T self, int significantFigures)
        where T : INumber<T> => self.ToString(new string('0', significantFigures), null);

    /// <summary>A whole number without separators; nothing at all for 0.</summary>
    public static string ToIntegerString<T>(this T self, int significantFigures)
        where T : INumber<T> => self.ToString(new string('#', significantFigures), null);

    /// <summary>The number's bits, padded with zeros to at least so many digits.</summary>
    public static string ToHex<T>(this T self, int significantFigures = 0)
        where T : IBinaryInteger<T> => self.ToString($"X{significantFigures}", null);

    public static void ToHex(this byte self, StringBuilder sb) => sb.Append($"{self:X2}");

    public static IEnumerable<T> Range<T>(this T start, T count)
        where T : IBinaryInteger<T>
    {
        for (var i = start; i < start + count; i++)
        {
            yield return i;
        }
    }

    /// <summary>
    /// Rounds halves away from zero. For binary numbers the platform does so only in its custom formats, so these go
    /// through decimal ones as long as they fit.
    /// </summary>
    private static string FormatRounded<T>(T number, string format)
        where T : INumber<T> =>
        number is double or float && T.Abs(number) < T.CreateChecked(1e28)
            ? decimal.CreateChecked(number).ToString(format)
            : number.ToString(format, null);
}
