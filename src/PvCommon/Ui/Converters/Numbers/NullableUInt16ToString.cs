/*
 * Passes null through both ways; "65535" still fits, but "65536" gives null.
 */
namespace PvCommon.UI.Converters;

public static class NullableUInt16ToString
{
    public static string? Convert(ushort? value) => value is { } number ? NumberText.Format(number) : null;

    public static ushort? ConvertBack(string? text) => NumberText.Parse<ushort>(text);
}
