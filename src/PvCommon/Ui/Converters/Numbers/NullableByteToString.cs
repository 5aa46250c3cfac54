/*
 * Keeps null apart from zero: "0" gives 0, but "256" gives null.
 */
namespace PvCommon.UI.Converters;

public static class NullableByteToString
{
    public static string? Convert(byte? value) => value is { } number ? NumberText.Format(number) : null;

    public static byte? ConvertBack(string? text) => NumberText.Parse<byte>(text);
}
