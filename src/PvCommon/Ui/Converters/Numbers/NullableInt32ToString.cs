/*
 * Passes null through both ways; text like "1.5" gives null, not 1.
 */
namespace PvCommon.UI.Converters;

public static class NullableInt32ToString
{
    public static string? Convert(int? value) => value is { } number ? NumberText.Format(number) : null;

    public static int? ConvertBack(string? text) => NumberText.Parse<int>(text);
}
