/*
 * Turns ints into text and back; "1.5" and "1,000" give 0.
 */
namespace PvCommon.UI.Converters;

public static class Int32ToString
{
    public static string Convert(int value) => NumberText.Format(value);

    public static int ConvertBack(string? text) => NumberText.Parse<int>(text) ?? 0;
}
