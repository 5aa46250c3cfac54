/*
 * Carries painted pixels together with their place relative to an origin, cuts off transparent
 * borders and hands the rest to Skia for encoding. Rows follow each other without gaps, four bytes
 * to the pixel, and all index arithmetic here relies on that.
 */
using SkiaSharp;

namespace Gloamvale.Content.Pictures.Rendering;

/// <summary>
/// A finished picture, trimmed to what shows. Left and top lead from its origin to its corner;
/// the pixels are red, green, blue and opacity, colours not multiplied by opacity.
/// </summary>
internal sealed record Picture(int Left, int Top, int Width, int Height, byte[] Pixels)
{
    /// <summary>
    /// One transparent pixel instead of none, so that width and height are never 0.
    /// </summary>
    public static readonly Picture Empty = new(0, 0, 1, 1, new byte[4]);

    public Picture Trimmed()
    {
        var (left, top, right, bottom) = (Width, Height, -1, -1);
        for (var y = 0; y < Height; y++)
        {
            for (var x = 0; x < Width; x++)
            {
                if (Pixels[(y * Width + x) * 4 + 3] == 0)
                {
                    continue;
                }

                (left, right) = (Math.Min(left, x), Math.Max(right, x));
                (top, bottom) = (Math.Min(top, y), Math.Max(bottom, y));
            }
        }
        // No pixel had any opacity, so right still has its starting value.
        if (right < 0)
        {
            return Empty;
        }

        var (width, height) = (right - left + 1, bottom - top + 1);
        if (width == Width && height == Height)
        {
            return this;
        }

        var pixels = new byte[width * height * 4];
        for (var y = 0; y < height; y++)
        {
            Pixels.AsSpan(((top + y) * Width + left) * 4, width * 4).CopyTo(pixels.AsSpan(y * width * 4));
        }

        // The corner moves by what was cut off, which keeps the picture in place relative to its
        // origin.
        return new Picture(Left + left, Top + top, width, height, pixels);
    }

    /// <summary>
    /// The format matches the byte order of Pixels, so they are copied as they are. The caller
    /// disposes of the bitmap.
    /// </summary>
    public SKBitmap ToBitmap()
    {
        var bitmap = new SKBitmap(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        Pixels.CopyTo(bitmap.GetPixelSpan());
        return bitmap;
    }

    public byte[] ToPng()
    {
        using var bitmap = ToBitmap();
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
