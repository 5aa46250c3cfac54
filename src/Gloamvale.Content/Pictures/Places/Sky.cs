using Gloamvale.Content.Pictures.Rendering;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Places;

/// <summary>The long dusk that the vale is named after, and the morning that ends it.</summary>
internal static class Sky
{
    private static readonly SKColor[] Dusk = [new(0x23, 0x24, 0x5A), new(0x4B, 0x3E, 0x8E), new(0x9A, 0x5C, 0xA8), new(0xF0, 0x8C, 0x8E), new(0xFF, 0xC9, 0x8A)];
    private static readonly SKColor[] Dawn = [new(0x58, 0xA8, 0xE4), new(0x8C, 0xCC, 0xF0), new(0xC8, 0xE8, 0xF0), new(0xFF, 0xF2, 0xD4), new(0xFF, 0xE0, 0xA8)];

    /// <param name="sketch">The whole picture, its origin in the middle.</param>
    /// <param name="width">Its width in pixels.</param>
    /// <param name="height">Its height in pixels.</param>
    /// <param name="horizon">How far down the light is brightest, from 0 to 1.</param>
    /// <param name="isMorning">Whether the sun is about to rise, which puts the stars out.</param>
    public static void Draw(Sketch sketch, int width, int height, float horizon, bool isMorning = false)
    {
        var canvas = sketch.Skia;
        var top = -height / 2f;
        using var air = new SKPaint();
        air.Shader = SKShader.CreateLinearGradient(new SKPoint(0, top), new SKPoint(0, top + height * horizon), isMorning ? Dawn : Dusk, SKShaderTileMode.Clamp);
        canvas.DrawRect(-width / 2f, top, width, height, air);
        if (isMorning)
        {
            return;
        }

        var random = new Random(7);
        using var star = new SKPaint { IsAntialias = true };
        for (var i = 0; i < 130; i++)
        {
            var high = random.NextSingle() * random.NextSingle();
            star.Color = SKColors.White.WithAlpha((byte)(210 * (1 - high)));
            canvas.DrawCircle((random.NextSingle() - 0.5f) * width, top + high * height * horizon * 0.8f, 1 + random.NextSingle() * 2.2f, star);
        }
    }

    public static void Moon(Sketch sketch, float x, float y, float radius)
    {
        using var glow = new SKPaint { BlendMode = SKBlendMode.Screen };
        glow.Shader = SKShader.CreateRadialGradient(new SKPoint(x, y), radius * 3.2f, [new SKColor(0xFF, 0xE8, 0xC8, 0xA0), new SKColor(0xFF, 0xB8, 0xC8, 0x38), new SKColor(0xFF, 0xB0, 0xD0, 0)], [0.25f, 0.5f, 1], SKShaderTileMode.Clamp);
        sketch.Skia.DrawCircle(x, y, radius * 3.2f, glow);
        using var disc = new SKPaint { IsAntialias = true };
        disc.Shader = SKShader.CreateLinearGradient(new SKPoint(x - radius, y - radius), new SKPoint(x + radius, y + radius), [new SKColor(0xFF, 0xFC, 0xEC), new SKColor(0xFF, 0xDC, 0xB4)], SKShaderTileMode.Clamp);
        sketch.Skia.DrawCircle(x, y, radius, disc);
        disc.Shader = null;
        disc.Color = new SKColor(0xF4, 0xC8, 0xA8, 0x70);
        foreach (var (dx, dy, size) in (ReadOnlySpan<(float, float, float)>)[(-0.35f, -0.2f, 0.2f), (0.3f, 0.15f, 0.26f), (-0.1f, 0.45f, 0.15f), (0.15f, -0.5f, 0.12f)])
        {
            sketch.Skia.DrawCircle(x + dx * radius, y + dy * radius, size * radius, disc);
        }
    }

    public static void Sun(Sketch sketch, float x, float y, float radius)
    {
        Glow(sketch, x, y, radius * 2.7f, new SKColor(0xFF, 0xE0, 0x90, 0xE0));
        Glow(sketch, x, y, radius, new SKColor(0xFF, 0xFF, 0xE0));
    }

    /// <summary>A bank of cloud: soft heaps on a flat foot.</summary>
    public static void Cloud(Sketch sketch, float x, float y, float size, SKColor color)
    {
        // The heaps are one body: only the whole of them is seen through.
        var area = new SKRect(x - size * 1.4f, y - size, x + size * 1.4f, y + size * 0.45f);
        using var layer = new SKPaint { Color = SKColors.White.WithAlpha(color.Alpha) };
        sketch.Skia.SaveLayer(area, layer);
        using var paint = new SKPaint { IsAntialias = true, Color = color.WithAlpha(0xFF) };
        foreach (var (dx, dy, radius) in (ReadOnlySpan<(float, float, float)>)[(-0.95f, 0.05f, 0.3f), (-0.5f, -0.12f, 0.42f), (0, -0.2f, 0.52f), (0.52f, -0.08f, 0.4f), (0.95f, 0.06f, 0.28f)])
        {
            sketch.Skia.DrawCircle(x + dx * size, y + dy * size, radius * size, paint);
        }

        paint.BlendMode = SKBlendMode.DstIn;
        paint.Shader = SKShader.CreateLinearGradient(new SKPoint(0, y - size * 0.4f), new SKPoint(0, y + size * 0.32f), [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp);
        sketch.Skia.DrawRect(area, paint);
        sketch.Skia.Restore();
    }

    /// <summary>Light that hangs around a lamp or a portal.</summary>
    public static void Glow(Sketch sketch, float x, float y, float radius, SKColor color)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.Screen };
        paint.Shader = SKShader.CreateRadialGradient(new SKPoint(x, y), radius, [color, color.WithAlpha((byte)(color.Alpha / 3)), color.WithAlpha(0)], [0, 0.4f, 1], SKShaderTileMode.Clamp);
        sketch.Skia.DrawCircle(x, y, radius, paint);
    }

    /// <summary>A ridge of hills that is lighter the farther away it lies.</summary>
    public static void Hills(Sketch sketch, int width, float foot, float height, int seed, SKColor top, SKColor bottom)
    {
        var points = new List<SKPoint> { new(-width / 2f, foot + height) };
        for (var i = 0; i <= 60; i++)
        {
            var x = i / 60f;
            var y = MathF.Sin(x * 7 + seed) * 0.35f + MathF.Sin(x * 17 + seed * 2.3f) * 0.16f + MathF.Sin(x * 41 + seed * 1.7f) * 0.05f;
            points.Add(new SKPoint((x - 0.5f) * width, foot - height * (0.5f + y)));
        }
        points.Add(new SKPoint(width / 2f, foot + height));
        using var paint = new SKPaint { IsAntialias = true };
        paint.Shader = SKShader.CreateLinearGradient(new SKPoint(0, foot - height), new SKPoint(0, foot + height * 0.6f), [top, bottom], SKShaderTileMode.Clamp);
        sketch.Shape([.. points], paint);
    }

    /// <summary>Towers far away with a few windows still lit.</summary>
    public static void Castle(Sketch sketch, float x, float foot, float size, SKColor color)
    {
        using var wall = new SKPaint { IsAntialias = true, Color = color };
        using var window = new SKPaint { IsAntialias = true, Color = new SKColor(0xFF, 0xE0, 0x9A) };
        foreach (var (dx, width, height) in (ReadOnlySpan<(float, float, float)>)[(-0.62f, 0.17f, 0.75f), (-0.3f, 0.3f, 0.55f), (0, 0.22f, 1.25f), (0.32f, 0.26f, 0.7f), (0.66f, 0.15f, 0.95f)])
        {
            var (left, right, top) = (x + (dx - width / 2) * size, x + (dx + width / 2) * size, foot - height * size);
            sketch.Skia.DrawRect(left, top, right - left, height * size + size * 0.2f, wall);
            sketch.Shape([new(left - size * 0.03f, top), new((left + right) / 2, top - width * size * 1.5f), new(right + size * 0.03f, top)], wall);
            sketch.Skia.DrawRoundRect((left + right) / 2 - size * 0.018f, top + size * 0.1f, size * 0.036f, size * 0.075f, size * 0.018f, size * 0.018f, window);
        }
    }
}
