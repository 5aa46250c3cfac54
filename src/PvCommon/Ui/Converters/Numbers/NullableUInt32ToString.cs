/*
 * Passes null through both ways; "-1" gives null and doesn't wrap around.
 */
namespace PvCommon.UI.Converters;

public static class NullableUInt32ToString
{
    public static string? Convert(uint? value) => value is { } number ? NumberText.Format(number) : null;

    public static uint? ConvertBack(string? text) => NumberText.Parse<uint>(text);
}
