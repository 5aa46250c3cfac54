using Gloamvale.Content.Pictures.Rendering;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Sheets;

/// <summary>The bright crescent behind a swung blade; it opens downwards.</summary>
internal static class SwordTrail
{
    public static Picture Draw(float pixelsPerUnit)
    {
        var radius = pixelsPerUnit * 0.5f;
        return Sketch.Draw(radius, radius, picture =>
        {
            var canvas = picture.Skia;
            using var light = new SKPaint { IsAntialias = true };
            light.Shader = SKShader.CreateSweepGradient(default, [new SKColor(255, 250, 220, 0), new SKColor(255, 250, 220, 215), SKColors.White, new SKColor(255, 255, 255, 0)], [0.53f, 0.75f, 0.95f, 0.97f]);
            canvas.DrawCircle(0, 0, radius, light);
            using var inside = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.DstOut };
            canvas.DrawOval(-radius * 0.05f, radius * 0.36f, radius * 0.95f, radius * 0.98f, inside);
        });
    }
}
