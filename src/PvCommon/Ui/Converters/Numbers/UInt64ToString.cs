/*
 * Turns ulongs into text and back; "abc" and "0" both give 0.
 */
namespace PvCommon.UI.Converters;

public static class UInt64ToString
{
    public static string Convert(ulong value) => NumberText.Format(value);

    public static ulong ConvertBack(string? text) => NumberText.Parse<ulong>(text) ?? 0;
}
