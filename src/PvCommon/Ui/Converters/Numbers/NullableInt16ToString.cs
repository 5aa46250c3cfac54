/*
 * Passes null through both ways; "-32768" still fits, "-32769" gives null.
 */
namespace PvCommon.UI.Converters;

public static class NullableInt16ToString
{
    public static string? Convert(short? value) => value is { } number ? NumberText.Format(number) : null;

    public static short? ConvertBack(string? text) => NumberText.Parse<short>(text);
}
