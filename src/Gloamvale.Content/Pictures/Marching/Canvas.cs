using SkiaSharp;

namespace Gloamvale.Content.Pictures.Marching;

/// <summary>Flat pictures drawn with paths and gradients around an origin in their middle.</summary>
internal static class Canvas
{
    public static Picture Draw(float halfWidth, float halfHeight, Action<SKCanvas> draw)
    {
        var (left, top) = ((int)MathF.Ceiling(halfWidth), (int)MathF.Ceiling(halfHeight));
        using var surface = SKSurface.Create(new SKImageInfo(left * 2, top * 2, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Translate(left, top);
        draw(surface.Canvas);
        using var bitmap = new SKBitmap(new SKImageInfo(left * 2, top * 2, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        surface.ReadPixels(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes, 0, 0);
        return new Picture(-left, -top, left * 2, top * 2, bitmap.GetPixelSpan().ToArray()).Trimmed();
    }
}
