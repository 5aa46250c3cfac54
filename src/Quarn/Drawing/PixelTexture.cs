namespace Quarn;

/// <summary>A picture made by the program: rows from top to bottom, four bytes a pixel (red, green, blue, straight alpha).</summary>
public sealed class PixelTexture(string name, int width, int height) : Texture(name, width, height)
{
    private const int ChessSquare = 10;

    private (int First, int End) _changed;

    public byte[] Pixels { get; } = new byte[width * height * 4];

    /// <summary>A red and black chessboard, which stands for a picture that isn't there or can't be read.</summary>
    public static PixelTexture CreateMissing(int width, int height)
    {
        var texture = new PixelTexture("missing", width, height);
        for (var i = 0; i < width * height; i++)
        {
            var isRed = (i / width / ChessSquare + i % width / ChessSquare) % 2 == 0;
            texture.Pixels[i * 4] = isRed ? byte.MaxValue : byte.MinValue;
            texture.Pixels[i * 4 + 3] = byte.MaxValue;
        }

        return texture;
    }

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
