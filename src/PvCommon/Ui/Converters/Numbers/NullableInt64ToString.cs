/*
 * Passes null through both ways; empty text gives null too, not 0.
 */
namespace PvCommon.UI.Converters;

public static class NullableInt64ToString
{
    public static string? Convert(long? value) => value is { } number ? NumberText.Format(number) : null;

    public static long? ConvertBack(string? text) => NumberText.Parse<long>(text);
}
