using System.Runtime.CompilerServices;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using PixelArea = Microsoft.Xna.Framework.Rectangle;

namespace Quarn.Desktop;

/// <summary>
/// The graphics card's copies of pictures. Each goes when nobody holds its picture any more. Their colours are multiplied
/// by alpha, so that soft edges blend without dark or bright seams.
/// </summary>
internal sealed class TextureStore(GraphicsDevice device) : IDisposable
{
    private readonly ConditionalWeakTable<Texture, Texture2D> _copies = [];
    private byte[] _upload = [];

    public Texture2D Take(Texture texture)
    {
        if (!_copies.TryGetValue(texture, out var copy))
        {
            copy = Create(texture);
            _copies.Add(texture, copy);
        }

        if (texture is PixelTexture pixels && pixels.TakeChangedRows() is { End: > 0 } changed)
        {
            Upload(pixels, copy, changed.First, changed.End - changed.First);
        }

        return copy;
    }

    public void Dispose()
    {
        foreach (var (_, copy) in _copies)
        {
            copy.Dispose();
        }
    }

    private Texture2D Create(Texture texture)
    {
        switch (texture)
        {
            case PictureFile file:
                return Load(file);
            case RenderTarget:
                return new RenderTarget2D(device, texture.Width, texture.Height, false, SurfaceFormat.Color, DepthFormat.None, 0, RenderTargetUsage.PreserveContents);
            case PixelTexture pixels:
                pixels.MarkChanged(0, pixels.Height);
                break;
        }

        return new Texture2D(device, texture.Width, texture.Height);
    }

    /// <summary>Adds smaller and smaller copies, without which a picture glitters in a small window.</summary>
    private Texture2D Load(PictureFile file)
    {
        var copy = new Texture2D(device, file.Width, file.Height, true, SurfaceFormat.Color);
        var form = new SKImageInfo(file.Width, file.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var stream = file.Open();
        var picture = SKBitmap.Decode(stream, form) ?? throw new InvalidDataException($"The picture '{file.Name}' is damaged: build the content again.");
        for (var level = 0; level < copy.LevelCount; level++)
        {
            if (level > 0)
            {
                form = form.WithSize(Math.Max(form.Width / 2, 1), Math.Max(form.Height / 2, 1));
                using var larger = picture;
                picture = larger.Resize(form, new SKSamplingOptions(SKFilterMode.Linear));
            }

            var pixels = picture.GetPixelSpan();
            Reserve(pixels.Length);
            pixels.CopyTo(_upload);
            copy.SetData(level, null, _upload, 0, pixels.Length);
        }

        picture.Dispose();
        return copy;
    }

    private void Upload(PixelTexture texture, Texture2D copy, int firstRow, int rows)
    {
        var source = texture.Pixels.AsSpan(firstRow * texture.Width * 4, rows * texture.Width * 4);
        Reserve(source.Length);
        for (var i = 0; i < source.Length; i += 4)
        {
            int alpha = source[i + 3];
            _upload[i] = (byte)(((source[i] * alpha) + 127) / 255);
            _upload[i + 1] = (byte)(((source[i + 1] * alpha) + 127) / 255);
            _upload[i + 2] = (byte)(((source[i + 2] * alpha) + 127) / 255);
            _upload[i + 3] = (byte)alpha;
        }

        copy.SetData(0, new PixelArea(0, firstRow, texture.Width, rows), _upload, 0, source.Length);
    }

    private void Reserve(int bytes)
    {
        if (_upload.Length < bytes)
        {
            _upload = new byte[bytes];
        }
    }
}
