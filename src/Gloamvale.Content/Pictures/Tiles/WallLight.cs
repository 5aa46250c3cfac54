/*
 * Paints the light as a picture of its own, then draws first the glow and then that picture over
 * the wall, so that the glow brightens the wall but not the light itself.
 */
using Gloamvale.Content.Pictures.Rendering;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>Hangs a light on a wall and throws its shine around it.</summary>
internal static class WallLight
{
    private const int Half = TileSet.Pixels / 2;
    private static readonly View Front = new(TileSet.Pixels, 14) { Outline = 1.5f };

    public static Picture Hang(Picture wall, Clay light, SKColor shine, float strength = 1)
    {
        var picture = Painter.Paint(light, Front);
        return Sketch.Over(wall, canvas =>
        {
            using var glow = new SKPaint { BlendMode = SKBlendMode.Plus };
            // Strength stretches the radius and leaves the brightness alone: 1.02 gives 63.24.
            // Beyond the radius Clamp repeats the last colour, which is clear and adds nothing.
            glow.Shader = SKShader.CreateRadialGradient(new SKPoint(0, 14), 62 * strength, [shine.WithAlpha(150), shine.WithAlpha(56), shine.WithAlpha(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
            canvas.Skia.DrawRect(-Half, -Half, TileSet.Pixels, TileSet.Pixels, glow);
            canvas.Draw(picture, 0, 54);
        });
    }
}
