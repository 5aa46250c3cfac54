/*
 * Draws two glowing outlines, a rounded square and a circle, by stroking the same path once for
 * each entry of Strokes.
 */
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Interface;

/// <summary>The glowing rings with which the tutorial points at a button.</summary>
internal static class Highlights
{
    private const float PixelsPerUnit = 200;

    /// <summary>
    /// The wide, half-clear stroke must come first: the bright one covers its middle and leaves a
    /// glow of (14 - 6) / 2 = 4 pixels on either side.
    /// </summary>
    private static readonly (float Width, SKColor Color)[] Strokes = [(14, new(0xF0, 0xBE, 0x48, 0x70)), (6, new(0xFF, 0xF4, 0xDC))];

    public static IEnumerable<Product> Products(string fingerprint) =>
    [
        .. PictureProducts.Sprite("images/ui/highlight_square", fingerprint, PixelsPerUnit, () => Ring(size: 96, radius: 40, corner: 20), 40),
        .. PictureProducts.Sprite("images/ui/highlight_circle", fingerprint, PixelsPerUnit, () => Ring(size: 256, radius: 118, corner: 118)),
    ];

    /// <summary>
    /// A corner equal to the radius gives a circle. Size needs room for half the widest stroke: 118
    /// + 7 = 125 fits within 128.
    /// </summary>
    private static Picture Ring(int size, float radius, float corner) => Sketch.Full(size, size, sketch =>
    {
        foreach (var (width, color) in Strokes)
        {
            using var line = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = width, Color = color };
            sketch.Skia.DrawRoundRect(-radius, -radius, radius * 2, radius * 2, corner, corner, line);
        }
    });
}
