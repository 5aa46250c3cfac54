/*
 * Draws 2D pictures through Skia for callers that pass a callback. The static starters end in the
 * private Draw, which makes a surface, moves its origin, runs the callback on a Sketch and copies
 * the result into a Picture with straight alpha. The canvas belongs to that surface and goes away
 * once the callback has returned, so a Sketch must not be kept. Coordinates are pixels with y
 * growing downwards, and later calls paint over earlier ones.
 */
using System.Numerics;
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Rendering;

/// <summary>A flat picture in the making, with its origin in the middle.</summary>
internal sealed class Sketch(SKCanvas canvas)
{
    private const int SamplesPerEdge = 3;

    public SKCanvas Skia => canvas;

    /// <summary>Starts from nothing; what stays empty around the edges is cut off.</summary>
    public static Picture Draw(float halfWidth, float halfHeight, Action<Sketch> draw)
    {
        // Rounding up before doubling keeps the origin on a whole pixel: a half width of 10.2
        // gives 11 on each side, 22 in all.
        var (left, top) = ((int)MathF.Ceiling(halfWidth), (int)MathF.Ceiling(halfHeight));
        return Draw(left, top, left * 2, top * 2, draw).Trimmed();
    }

    /// <summary>Starts from nothing and keeps the whole size.</summary>
    public static Picture Full(int width, int height, Action<Sketch> draw) => Draw(width / 2, height / 2, width, height, draw);

    /// <summary>Continues on a copy of a picture.</summary>
    public static Picture Over(Picture picture, Action<Sketch> draw) =>
        Draw(-picture.Left, -picture.Top, picture.Width, picture.Height, canvas =>
        {
            // The new surface has the picture's own origin, so at 0, 0 its pixels land exactly
            // where they were.
            canvas.Draw(picture, 0, 0);
            draw(canvas);
        });

    /// <summary>Puts a picture's origin at a place.</summary>
    public void Draw(Picture picture, float x, float y, SKPaint? paint = null)
    {
        using var bitmap = picture.ToBitmap();
        canvas.DrawBitmap(bitmap, x + picture.Left, y + picture.Top, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    /// <summary>Darkens what is drawn in a strip, more or less from top to bottom.</summary>
    public void Shade(SKRect area, byte above, byte below)
    {
        // SrcATop colours only what is already there and keeps its alpha, so the shape must be
        // drawn before it is shaded.
        using var paint = new SKPaint { BlendMode = SKBlendMode.SrcATop };
        paint.Shader = SKShader.CreateLinearGradient(
            new SKPoint(0, area.Top), new SKPoint(0, area.Bottom), [new SKColor(0x16, 0x10, 0x28, above), new SKColor(0x16, 0x10, 0x28, below)], SKShaderTileMode.Clamp);
        canvas.DrawRect(area, paint);
    }

    /// <summary>A star around the origin, one of its points upwards.</summary>
    public void Star(float radius, float waist, int points, SKColor color)
    {
        var corners = new SKPoint[points * 2];
        for (var i = 0; i < corners.Length; i++)
        {
            // Even corners lie at the radius, odd ones at the waist. Five points give ten corners
            // 36 degrees apart, and corner 0 is (0, -radius), which is up.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / points);
            corners[i] = new SKPoint(sin * (i % 2 == 0 ? radius : waist), -cos * (i % 2 == 0 ? radius : waist));
        }
        Shape(corners, color);
    }

    public void Shape(SKPoint[] corners, SKColor color)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        Shape(corners, paint);
    }

    public void Shape(SKPoint[] corners, SKPaint paint)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(corners, true);
        using var path = builder.Detach();
        canvas.DrawPath(path, paint);
    }

    /// <summary>A shape with the same dark rim as the figures, and a lighter upper half.</summary>
    public void Outlined(SKPoint[] corners, SKColor color)
    {
        using var rim = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 6, StrokeJoin = SKStrokeJoin.Round, Color = new SKColor(0x29, 0x1A, 0x33) };
        // The stroke straddles the edge and the fill then covers its inner half, so 3 of the 6
        // pixels stay visible. Filling first would thin the shape.
        Shape(corners, rim);
        using var fill = new SKPaint { IsAntialias = true };
        var (top, bottom) = (corners.Min(corner => corner.Y), corners.Max(corner => corner.Y));
        // Goes 35 percent of the way to white: a channel of 100 becomes 154.
        var light = new SKColor((byte)(color.Red + (255 - color.Red) * 0.35f), (byte)(color.Green + (255 - color.Green) * 0.35f), (byte)(color.Blue + (255 - color.Blue) * 0.35f));
        fill.Shader = SKShader.CreateLinearGradient(new SKPoint(0, top), new SKPoint(0, bottom), [light, color], [0.2f, 0.7f], SKShaderTileMode.Clamp);
        Shape(corners, fill);
    }

    /// <summary>Asks for the colour of every place around the origin, several times for each pixel.</summary>
    public void Pixels(int width, int height, Func<float, float, Vector4> colorAt)
    {
        var pixels = new byte[width * height * 4];
        for (var i = 0; i < width * height; i++)
        {
            var sum = Vector4.Zero;
            for (var sample = 0; sample < SamplesPerEdge * SamplesPerEdge; sample++)
            {
                // Samples sit in the middle of a 3 by 3 grid inside the pixel. With a width of 4,
                // the first pixel is asked at about -1.83, -1.5 and -1.17.
                var x = i % width - width / 2f + (sample % SamplesPerEdge + 0.5f) / SamplesPerEdge;
                var y = i / width - height / 2f + (sample / SamplesPerEdge + 0.5f) / SamplesPerEdge;
                var color = colorAt(x, y);
                // Weighting by alpha keeps the colour of transparent samples from bleeding into
                // the edges; dividing by the summed alpha below undoes the weight.
                sum += new Vector4(color.X * color.W, color.Y * color.W, color.Z * color.W, color.W);
            }
            // Wholly transparent pixels stay zero, which also avoids dividing by zero.
            if (sum.W <= 0)
            {
                continue;
            }

            pixels[i * 4] = (byte)(Math.Clamp(sum.X / sum.W, 0, 1) * 255);
            pixels[i * 4 + 1] = (byte)(Math.Clamp(sum.Y / sum.W, 0, 1) * 255);
            pixels[i * 4 + 2] = (byte)(Math.Clamp(sum.Z / sum.W, 0, 1) * 255);
            // Alpha is the mean over all nine samples: four opaque ones give 4/9, stored as 113.
            pixels[i * 4 + 3] = (byte)(Math.Clamp(sum.W / (SamplesPerEdge * SamplesPerEdge), 0, 1) * 255);
        }
        Draw(new Picture(-width / 2, -height / 2, width, height, pixels), 0, 0);
    }

    private static Picture Draw(int left, int top, int width, int height, Action<Sketch> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Translate(left, top);
        draw(new Sketch(surface.Canvas));
        // The surface holds premultiplied colour; reading into an Unpremul bitmap converts it to
        // the straight alpha that Pixels also writes. The bytes are copied because the bitmap is
        // disposed on return.
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        surface.ReadPixels(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes, 0, 0);
        return new Picture(-left, -top, width, height, bitmap.GetPixelSpan().ToArray());
    }
}
