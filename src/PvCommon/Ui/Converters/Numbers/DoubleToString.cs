/*
 * Turns doubles into text and back; "1e999" gives 0, "Infinity" stays infinite.
 */
namespace PvCommon.UI.Converters;

public static class DoubleToString
{
    public static string Convert(double value) => NumberText.Format(value);

    public static double ConvertBack(string? text) => NumberText.Parse<double>(text) ?? 0;
}
