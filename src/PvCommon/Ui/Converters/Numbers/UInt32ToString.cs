/*
 * Turns uints into text and back; "-1" gives 0, without wrapping around.
 */
namespace PvCommon.UI.Converters;

public static class UInt32ToString
{
    public static string Convert(uint value) => NumberText.Format(value);

    public static uint ConvertBack(string? text) => NumberText.Parse<uint>(text) ?? 0;
}
