/*
 * Passes null through both ways; "1e3" gives 1000, but "1e999" gives null.
 */
namespace PvCommon.UI.Converters;

public static class NullableDoubleToString
{
    public static string? Convert(double? value) => value is { } number ? NumberText.Format(number) : null;

    public static double? ConvertBack(string? text) => NumberText.Parse<double>(text);
}
