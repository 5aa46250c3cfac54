using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures.Rendering;
using Gloamvale.Content.Pictures.Sheets;
using Quarn;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>All tiles of a set in their numbered places on one texture.</summary>
internal static class TileSheet
{
    // Each tile repeats its edge pixels around itself, so that no seam shows between cells at any size.
    private const int Margin = 2;
    private const int Pitch = TileSet.Pixels + 2 * Margin;

    // A tile is 40 of the 100 pixels that make a unit, drawn in finer detail.
    private const float PixelsPerUnit = TileSet.Pixels / 0.4f;

    public static IEnumerable<Product> Products(TileSet set, string tools)
    {
        var asset = $"images/floor/mapchipset_{set.Number:D2}";
        var fingerprint = Fingerprint.Of(tools, File.ReadAllText(set.Source));
        return
        [
            .. PictureProducts.Sheet(asset, fingerprint, () => Draw(set)),
            .. set.HasTorchClip ? PictureProducts.Animated(asset + "_torch", asset + "_torch", fingerprint, texture => DrawTorch(set, texture)) : [],
        ];
    }

    private static (byte[] Sheet, SpriteSheet Cuts) Draw(TileSet set)
    {
        var tiles = set.Draw();
        var rows = (tiles.Length + TilePatterns.Columns - 1) / TilePatterns.Columns;
        var (width, height) = (Pitch * TilePatterns.Columns, Pitch * rows);
        var pixels = new byte[width * height * 4];
        for (var i = 0; i < tiles.Length; i++)
        {
            var (left, top) = (i % TilePatterns.Columns * Pitch, i / TilePatterns.Columns * Pitch);
            for (var y = 0; y < Pitch; y++)
            {
                for (var x = 0; x < Pitch; x++)
                {
                    var from = Inside(y) * TileSet.Pixels + Inside(x);
                    tiles[i].Pixels.AsSpan(from * 4, 4).CopyTo(pixels.AsSpan(((top + y) * width + left + x) * 4));
                }
            }
        }
        var areas = Enumerable.Range(0, tiles.Length).Select(i => new SpriteArea(
            $"mapchipset_{set.Number:D2}_{i}", i % TilePatterns.Columns * Pitch + Margin, i / TilePatterns.Columns * Pitch + Margin, TileSet.Pixels, TileSet.Pixels));
        return (new Picture(0, 0, width, height, pixels).ToPng(), new SpriteSheet(PixelsPerUnit, [.. areas]));
    }

    /// <summary>The burning torch as a sprite animation of the size of one tile.</summary>
    private static (byte[] Sheet, KinemoraTemplate Template) DrawTorch(TileSet set, string texture)
    {
        const int Moments = 8;
        const int FramesEach = 6;
        var torch = new AnimatedSprite(PixelsPerUnit) { PlaysAtOnce = true };
        torch.Clip("burn", Moments * FramesEach).Flip(set.DrawTorch(Moments), FramesEach);
        return torch.Finish(texture);
    }

    private static int Inside(int pixel) => Math.Clamp(pixel - Margin, 0, TileSet.Pixels - 1);
}
