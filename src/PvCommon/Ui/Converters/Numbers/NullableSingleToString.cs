/*
 * Passes null through both ways; "1e39" is too large and gives null.
 */
namespace PvCommon.UI.Converters;

public static class NullableSingleToString
{
    public static string? Convert(float? value) => value is { } number ? NumberText.Format(number) : null;

    public static float? ConvertBack(string? text) => NumberText.Parse<float>(text);
}
