/*
 * Turns floats into text and back; "1e39" gives 0, not infinity.
 */
namespace PvCommon.UI.Converters;

public static class SingleToString
{
    public static string Convert(float value) => NumberText.Format(value);

    public static float ConvertBack(string? text) => NumberText.Parse<float>(text) ?? 0;
}
