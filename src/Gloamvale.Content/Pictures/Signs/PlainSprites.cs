using System.Numerics;
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using Gloamvale.Content.Pictures.Things;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Signs;

/// <summary>Sprites that templates show as they are: flying arrows, and the plain white and black that cover things.</summary>
internal static class PlainSprites
{
    // Three pixels for each of a tile's, of which 100 make a unit. The game halves flying arrows.
    private const float ArrowPixelsPerUnit = 300f / 2;

    public static IEnumerable<Product> Products(string fingerprint) =>
    [
        .. PictureProducts.Sprite("prefabs/dummy/white", fingerprint, 1, () => Plain(SKColors.White, 16)),
        .. PictureProducts.Plain("images/white", fingerprint, () => Plain(SKColors.White, 16)),
        .. PictureProducts.Sprite("prefabs/spotlight/black40x40", fingerprint, 100, () => Plain(SKColors.Black, 40)),
        .. Weapons.Arrows.SelectMany((shape, i) => PictureProducts.Sprite($"prefabs/arrow/item_arrow_{i + 1:D2}", fingerprint, ArrowPixelsPerUnit, () => Arrow(shape))),
    ];

    private static Picture Plain(SKColor color, int size) => Sketch.Full(size, size, sketch => sketch.Skia.Clear(color));

    // Pointing down: the game turns it from there.
    private static Picture Arrow(Action<Clay> shape)
    {
        var clay = new Clay();
        clay.In(Matrix4x4.CreateRotationZ(MathF.PI), () => shape(clay));
        return Painter.Paint(clay, FigureSheet.View with { Pitch = 0 }, -24, -48, 48, 96);
    }
}
