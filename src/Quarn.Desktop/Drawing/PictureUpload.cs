using System.Buffers;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using PixelArea = Microsoft.Xna.Framework.Rectangle;

namespace Quarn.Desktop;

/// <summary>
/// Brings a picture to the graphics card: decoded on any thread, then copied in as many pieces as wanted. Smaller and
/// smaller copies come with it, without which the picture would glitter in a small window.
/// </summary>
internal sealed class PictureUpload
{
    /// <summary>In bytes. The pool keeps a buffer of every size that it was ever asked for.</summary>
    private const int LargestPiece = 1 << 20;

    private readonly WeakReference<PictureFile> _file;
    private readonly Lazy<SKBitmap[]> _levels;
    private Texture2D? _copy;
    private int _level;
    private int _row;

    public PictureUpload(PictureFile file)
    {
        _file = new WeakReference<PictureFile>(file);
        _levels = new Lazy<SKBitmap[]>(() => File is { } picture ? Decode(picture) : []);
    }

    /// <summary>The picture, as long as somebody holds it.</summary>
    public PictureFile? File => _file.TryGetTarget(out var file) ? file : null;

    public bool IsDecoded => _levels.IsValueCreated;

    public void Decode() => _ = _levels.Value;

    /// <summary>Copies about as many bytes as given, and returns the picture when that was the last of them.</summary>
    public Texture2D? Continue(GraphicsDevice device, ref int bytes)
    {
        var levels = _levels.Value;
        _copy ??= new Texture2D(device, levels[0].Width, levels[0].Height, true, SurfaceFormat.Color);
        while (_level < levels.Length)
        {
            if (bytes <= 0)
            {
                return null;
            }

            var level = levels[_level];
            var rows = Math.Clamp(Math.Min(bytes, LargestPiece) / level.RowBytes, 1, level.Height - _row);
            var size = rows * level.RowBytes;
            var pixels = ArrayPool<byte>.Shared.Rent(size);
            level.GetPixelSpan().Slice(_row * level.RowBytes, size).CopyTo(pixels);
            _copy.SetData(_level, new PixelArea(0, _row, level.Width, rows), pixels, 0, size);
            ArrayPool<byte>.Shared.Return(pixels);
            bytes -= size;
            _row += rows;
            if (_row == level.Height)
            {
                level.Dispose();
                _level++;
                _row = 0;
            }
        }

        return _copy;
    }

    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    public static SKBitmap Decode(PictureFile file, SKAlphaType alpha)
    {
        using var codec = SKCodec.Create(new MemoryStream(file.Read()));
        var picture = new SKBitmap(new SKImageInfo(file.Width, file.Height, SKColorType.Rgba8888, alpha));

        // SKBitmap.Decode would take a file that is cut short for a whole one.
        if (codec?.GetPixels(picture.Info, picture.GetPixels()) != SKCodecResult.Success)
        {
            picture.Dispose();
            throw new InvalidDataException("The file is damaged: copy or build the game again.");
        }

        return picture;
    }

    /// <summary>Null for a damaged file, and for a picture that a graphics card might not hold.</summary>
    public static (int Width, int Height)? Measure(byte[] file)
    {
        const int LongestSide = 8192;
        using var codec = SKCodec.Create(new MemoryStream(file));
        return codec?.Info is { Width: <= LongestSide, Height: <= LongestSide } form && codec.GetPixels(out _) == SKCodecResult.Success
            ? (form.Width, form.Height)
            : null;
    }

    private static SKBitmap[] Decode(PictureFile file)
    {
        var levels = new List<SKBitmap> { Decode(file, SKAlphaType.Premul) };
        var form = levels[0].Info;
        while (form.Width > 1 || form.Height > 1)
        {
            form = form.WithSize(Math.Max(form.Width / 2, 1), Math.Max(form.Height / 2, 1));
            levels.Add(levels[^1].Resize(form, new SKSamplingOptions(SKFilterMode.Linear)));
        }

        return [.. levels];
    }
}
