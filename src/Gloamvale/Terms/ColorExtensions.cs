using System.Globalization;

namespace Pelvane.Gloamvale;

public static class ColorExtensions
{
    /// <summary>Writes a colour without its alpha, as in <see cref="ColorConstants"/>.</summary>
    public static string ToHex(this Color color)
    {
        return $"#{ToByte(color.R):X2}{ToByte(color.G):X2}{ToByte(color.B):X2}";

        static byte ToByte(float part) => (byte)MathF.Round(Math.Clamp(part, 0, 1) * byte.MaxValue);
    }

    /// <summary>Reads one of <see cref="ColorConstants"/>.</summary>
    public static Color ToColor(this string colorConstant) =>
        Color.FromRgb(int.Parse(colorConstant.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture));

    public static string ToRichText(this string text, Color color) => text.ToRichText(color.ToHex());

    /// <summary>Colours a text wherever it is shown.</summary>
    /// <param name="text">The text to colour.</param>
    /// <param name="hexColor">One of <see cref="ColorConstants"/>.</param>
    public static string ToRichText(this string text, string hexColor) => $"<color={hexColor}>{text}</color>";
}
