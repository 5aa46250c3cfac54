using System.Runtime.CompilerServices;
using Microsoft.Xna.Framework.Graphics;
using PixelArea = Microsoft.Xna.Framework.Rectangle;

namespace Quarn.Desktop;

/// <summary>
/// The graphics card's copies of pictures. Each goes when nobody holds its picture any more. Their colours are multiplied
/// by alpha, so that soft edges blend without dark or bright seams.
/// </summary>
internal sealed class TextureStore : IDisposable
{
    /// <summary>A large sheet would take several frames' time; in pieces, it is there before anybody sees it.</summary>
    private const int BytesPerFrame = 4 << 20;

    /// <summary>
    /// The garbage collector doesn't know how large the copies are, and left alone would keep those of many floors. It is
    /// called whenever pictures of this size have been loaded.
    /// </summary>
    private const long BytesPerCollection = 24 << 20;

    /// <summary>A damaged file may claim any size.</summary>
    private const int MostMissing = 2048;

    private readonly GraphicsDevice _device;
    private readonly ConditionalWeakTable<Texture, Texture2D> _copies = [];
    private readonly List<(WeakReference<Texture> Picture, Texture2D Copy)> _held = [];
    private readonly List<PictureUpload> _coming = [];
    private readonly Queue<PictureUpload> _undecoded = [];
    private Task _decoding = Task.CompletedTask;
    private byte[] _upload = [];
    private long _openedBytes;

    public TextureStore(GraphicsDevice device)
    {
        _device = device;
        PictureFile.Opened += Prepare;
    }

    /// <summary>Frees the copies that nobody needs any more, and goes on with the pictures that were loaded but never drawn.</summary>
    public void Continue()
    {
        // In this order, the pictures of two floors are never in memory together.
        FreeUnused();
        while (_undecoded.TryDequeue(out var next))
        {
            _decoding = _decoding.ContinueWith(static (_, upload) => ((PictureUpload)upload!).Decode(), next, TaskScheduler.Default);
        }

        var bytes = BytesPerFrame;
        for (var i = 0; i < _coming.Count && bytes > 0;)
        {
            var upload = _coming[i];
            if (upload.File is not { } file)
            {
                _coming.RemoveAt(i);
            }
            else if (upload.IsDecoded && Continue(upload, file, ref bytes) is { } copy)
            {
                Keep(file, copy);
                _coming.RemoveAt(i);
            }
            else
            {
                i++;
            }
        }
    }

    public Texture2D Take(Texture texture)
    {
        if (!_copies.TryGetValue(texture, out var copy))
        {
            copy = Create(texture);
            Keep(texture, copy);
        }

        if (texture is PixelTexture pixels && pixels.TakeChangedRows() is { End: > 0 } changed)
        {
            Upload(pixels, copy, changed.First, changed.End - changed.First);
        }

        return copy;
    }

    public void Dispose()
    {
        PictureFile.Opened -= Prepare;
        foreach (var (_, copy) in _held)
        {
            copy.Dispose();
        }
    }

    private void Keep(Texture texture, Texture2D copy)
    {
        _copies.Add(texture, copy);
        _held.Add((new WeakReference<Texture>(texture), copy));
    }

    private void FreeUnused()
    {
        if (_openedBytes >= BytesPerCollection)
        {
            _openedBytes = 0;
            GC.Collect();
            NativeHeap.Trim();
        }

        for (var i = _held.Count - 1; i >= 0; i--)
        {
            if (!_held[i].Picture.TryGetTarget(out _))
            {
                _held[i].Copy.Dispose();
                _held.RemoveAt(i);
            }
        }
    }

    private Texture2D Create(Texture texture)
    {
        switch (texture)
        {
            case PictureFile file:
                return Load(file);
            case RenderTarget:
                return new RenderTarget2D(_device, texture.Width, texture.Height, false, SurfaceFormat.Color, DepthFormat.None, 0, RenderTargetUsage.PreserveContents);
            case PixelTexture pixels:
                pixels.MarkChanged(0, pixels.Height);
                break;
        }

        return new Texture2D(_device, texture.Width, texture.Height);
    }

    private void Prepare(PictureFile file)
    {
        var upload = new PictureUpload(file);
        _coming.Add(upload);
        _openedBytes += 4L * file.Width * file.Height;
        _undecoded.Enqueue(upload);
    }

    /// <summary>Brings a picture at once, or what is still missing of it.</summary>
    private Texture2D Load(PictureFile file)
    {
        var upload = _coming.Find(upload => upload.File == file) ?? new PictureUpload(file);
        _coming.Remove(upload);
        var bytes = int.MaxValue;
        return Continue(upload, file, ref bytes)!;
    }

    private Texture2D? Continue(PictureUpload upload, PictureFile file, ref int bytes)
    {
        try
        {
            return upload.Continue(_device, ref bytes);
        }
        catch (Exception exception)
        {
            Log.Error($"The picture '{file.Name}' can't be shown: {exception.Message}");
            var missing = PixelTexture.CreateMissing(Math.Clamp(file.Width, 1, MostMissing), Math.Clamp(file.Height, 1, MostMissing));
            var copy = new Texture2D(_device, missing.Width, missing.Height);
            Upload(missing, copy, 0, missing.Height);
            return copy;
        }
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
