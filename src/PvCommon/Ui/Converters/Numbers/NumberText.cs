using System.Globalization;
using System.Numerics;

namespace PvCommon.UI.Converters;

/// <summary>What all converters of numbers do, the same in every country.</summary>
internal static class NumberText
{
    public static string Format<T>(T value)
        where T : struct, INumber<T> => value.ToString(null, CultureInfo.InvariantCulture);

    /// <summary>Null for anything but a number that the type can hold. Too many digits are not taken for infinity.</summary>
    public static T? Parse<T>(string? text)
        where T : struct, INumber<T> =>
        T.TryParse(text, CultureInfo.InvariantCulture, out var value) && !(T.IsInfinity(value) && text!.Any(char.IsDigit)) ? value : null;
}
