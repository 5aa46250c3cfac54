namespace Quarn;

/// <summary>A picture made by the program: rows from top to bottom, four bytes a pixel (red, green, blue, straight alpha).</summary>
public sealed class PixelTexture(string name, int width, int height) : Texture(name, width, height)
{
    private (int First, int End) _changed;

    public byte[] Pixels { get; } = new byte[width * height * 4];

    /// <summary>Tells the drawing device to take some rows again.</summary>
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
