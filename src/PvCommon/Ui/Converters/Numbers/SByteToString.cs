/*
 * Turns sbytes into text and back; "-128" fits, "128" gives 0.
 */
namespace PvCommon.UI.Converters;

public static class SByteToString
{
    public static string Convert(sbyte value) => NumberText.Format(value);

    public static sbyte ConvertBack(string? text) => NumberText.Parse<sbyte>(text) ?? 0;
}
