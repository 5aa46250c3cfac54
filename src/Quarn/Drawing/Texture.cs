namespace Quarn;

/// <summary>A picture in memory: rows from top to bottom, four bytes a pixel (red, green, blue, straight alpha).</summary>
public class Texture
{
    private (int First, int End) _changed;

    public Texture(string name, int width, int height, byte[]? pixels = null)
    {
        if (pixels is not null && pixels.Length != width * height * 4)
        {
            throw new ArgumentException($"'{name}' has {pixels.Length} bytes; {width} × {height} pixels need {width * height * 4}.", nameof(pixels));
        }

        Name = name;
        Width = width;
        Height = height;
        Pixels = pixels ?? new byte[width * height * 4];
    }

    public string Name { get; }

    public int Width { get; }

    public int Height { get; }

    public byte[] Pixels { get; }

    /// <summary>Tells drawing devices to take the pixels again.</summary>
    public void MarkChanged() => MarkChanged(0, Height);

    public void MarkChanged(int firstRow, int rows) => _changed = _changed.End == 0
        ? (firstRow, firstRow + rows)
        : (Math.Min(_changed.First, firstRow), Math.Max(_changed.End, firstRow + rows));

    /// <summary>The rows that changed since the last call, from the first to before the end.</summary>
    public (int First, int End) TakeChangedRows()
    {
        var changed = _changed;
        _changed = default;
        return changed;
    }
}
