/*
 * Passes null through both ways; "-128" still fits, but "128" gives null.
 */
namespace PvCommon.UI.Converters;

public static class NullableSByteToString
{
    public static string? Convert(sbyte? value) => value is { } number ? NumberText.Format(number) : null;

    public static sbyte? ConvertBack(string? text) => NumberText.Parse<sbyte>(text);
}
