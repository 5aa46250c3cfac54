/*
 * Turns shorts into text and back; "32767" fits, "32768" gives 0.
 */
namespace PvCommon.UI.Converters;

public static class Int16ToString
{
    public static string Convert(short value) => NumberText.Format(value);

    public static short ConvertBack(string? text) => NumberText.Parse<short>(text) ?? 0;
}
