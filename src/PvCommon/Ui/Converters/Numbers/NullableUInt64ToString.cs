/*
 * Passes null through both ways; "-1" gives null, while "0" gives 0.
 */
namespace PvCommon.UI.Converters;

public static class NullableUInt64ToString
{
    public static string? Convert(ulong? value) => value is { } number ? NumberText.Format(number) : null;

    public static ulong? ConvertBack(string? text) => NumberText.Parse<ulong>(text);
}
