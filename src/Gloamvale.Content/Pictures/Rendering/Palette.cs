/*
 * Holds the colour of the outlines and the arithmetic that reads colours and derives their shade.
 */
using System.Globalization;
using System.Numerics;

namespace Gloamvale.Content.Pictures.Rendering;

internal static class Palette
{
    public static readonly Vector3 Outline = Parse("#291A33");

    /// <summary>
    /// Expects a sign and six hexadecimal digits: "#291A33" gives 41, 26 and 51, each divided by
    /// 255.
    /// </summary>
    public static Vector3 Parse(string color)
    {
        var value = int.Parse(color.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        return new Vector3(value >> 16, value >> 8 & 0xFF, value & 0xFF) / 255;
    }

    /// <summary>The same colour in cool, dim light: darker, fuller and closer to violet.</summary>
    public static Vector3 Shaded(Vector3 color)
    {
        // White, for example, becomes about (0.54, 0.51, 0.57).
        var grey = Vector3.Dot(color, new Vector3(0.3f, 0.55f, 0.15f));
        var full = Vector3.Lerp(new Vector3(grey), color, 1.18f);
        return Vector3.Clamp(Vector3.Lerp(full * 0.62f, new Vector3(0.27f, 0.18f, 0.42f), 0.24f), Vector3.Zero, Vector3.One);
    }
}
