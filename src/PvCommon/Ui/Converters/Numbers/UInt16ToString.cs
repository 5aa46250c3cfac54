/*
 * Turns ushorts into text and back; "65535" fits, "65536" gives 0.
 */
namespace PvCommon.UI.Converters;

public static class UInt16ToString
{
    public static string Convert(ushort value) => NumberText.Format(value);

    public static ushort ConvertBack(string? text) => NumberText.Parse<ushort>(text) ?? 0;
}
