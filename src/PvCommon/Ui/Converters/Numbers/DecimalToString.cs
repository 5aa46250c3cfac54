/*
 * Turns decimals into text and back; 1.50 keeps its last zero.
 */
namespace PvCommon.UI.Converters;

public static class DecimalToString
{
    public static string Convert(decimal value) => NumberText.Format(value);

    public static decimal ConvertBack(string? text) => NumberText.Parse<decimal>(text) ?? 0;
}
