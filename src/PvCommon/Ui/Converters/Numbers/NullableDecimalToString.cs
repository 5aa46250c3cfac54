/*
 * Passes null through both ways; "1,234.5" gives 1234.5, but "1e3" gives null.
 */
namespace PvCommon.UI.Converters;

public static class NullableDecimalToString
{
    public static string? Convert(decimal? value) => value is { } number ? NumberText.Format(number) : null;

    public static decimal? ConvertBack(string? text) => NumberText.Parse<decimal>(text);
}
