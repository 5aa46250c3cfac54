/*
 * Turns bytes into text and back; "256", "-1" and null give 0.
 */
namespace PvCommon.UI.Converters;

public static class ByteToString
{
    public static string Convert(byte value) => NumberText.Format(value);

    public static byte ConvertBack(string? text) => NumberText.Parse<byte>(text) ?? 0;
}
