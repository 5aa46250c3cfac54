/*
 * Turns longs into text and back; " 42 " gives 42, "4 2" 0.
 */
namespace PvCommon.UI.Converters;

public static class Int64ToString
{
    public static string Convert(long value) => NumberText.Format(value);

    public static long ConvertBack(string? text) => NumberText.Parse<long>(text) ?? 0;
}
