/*
 * Paints a magic circle over a finished floor picture: first a soft blue glow, then rings and a
 * star in thin bright lines on top of it. Coordinates are pixels from the middle of the tile.
 */
using Gloamvale.Content.Pictures.Rendering;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Tiles;

/// <summary>The glowing signs under the crystal that leads out.</summary>
internal static class MagicSquare
{
    public static Picture Draw(Picture floor) => Sketch.Over(floor, canvas =>
    {
        using var glow = new SKPaint { BlendMode = SKBlendMode.Screen };
        // The glow fades to nothing at radius 60, just where the square below ends, so no edge
        // shows. Screen only lightens, which keeps the floor visible beneath.
        glow.Shader = SKShader.CreateRadialGradient(default, 60, [new SKColor(110, 220, 255, 210), new SKColor(80, 150, 255, 90), new SKColor(60, 110, 255, 0)], [0, 0.6f, 1], SKShaderTileMode.Clamp);
        canvas.Skia.DrawRect(-60, -60, 120, 120, glow);
        using var line = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 3.2f, Color = new SKColor(225, 250, 255) };
        foreach (var radius in (ReadOnlySpan<float>)[48, 41, 17])
        {
            canvas.Skia.DrawCircle(0, 0, radius, line);
        }

        // Two squares, one turned by 45 degrees, form a star with eight points. Their corners lie
        // 29 * 1.414 = 41 from the middle, right on the second ring; change both together.
        foreach (var turn in (ReadOnlySpan<float>)[0, 45])
        {
            // Save and Restore keep the turn from staying on the canvas.
            canvas.Skia.Save();
            canvas.Skia.RotateDegrees(turn);
            canvas.Skia.DrawRect(-29, -29, 58, 58, line);
            canvas.Skia.Restore();
        }
    });
}
