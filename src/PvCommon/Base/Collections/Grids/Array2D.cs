using System.Text;

namespace PvCommon;

/// <summary>A grid of cells in one flat array, row after row. Copies share their cells.</summary>
public readonly struct Array2D<T>
{
    public Array2D(int width, int height, T defaultValue)
    {
        if (width < 0 || height < 0 || width == 0 != (height == 0))
        {
            throw new ArgumentException($"width:{width} or height:{height} is invalid");
        }

        (Values, Width, Height) = (new T[width * height], width, height);
        SetAll(defaultValue);
    }

    internal Array2D(T[] values, int width, int height) => (Values, Width, Height) = (values, width, height);

    public T[] Values { get; }

    public int Width { get; }

    public int Height { get; }

    /// <summary>True for a grid without cells.</summary>
    public bool IsNull => Width == 0;

    /// <summary>Checks the flat index only: a column past the last one is in the next row.</summary>
    public ref T this[int x, int y] => ref Values[GetIndex(x, y)];

    public int GetIndex(int x, int y) => x + y * Width;

    public void SetAll(T value) => Array.Fill(Values, value);

    public Array2D<T> Clone() => new([.. Values], Width, Height);

    public Array2D<T> Slice(int x, int width, int y, int height)
    {
        if (x < 0 || y < 0 || width < 0 || height < 0 || Width < x + width || Height < y + height)
        {
            throw new ArgumentOutOfRangeException();
        }

        var values = new T[width * height];
        for (var row = 0; row < height; row++)
        {
            GetRow(y + row).Slice(x, width).CopyTo(values.AsSpan(row * width));
        }

        return new(values, width, height);
    }

    public override string ToString()
    {
        var text = new StringBuilder();
        for (var y = 0; y < Height; y++)
        {
            text.AppendJoin(',', GetRow(y).ToArray()).AppendLine();
        }

        return text.ToString();
    }

    internal Span<T> GetRow(int y) => Values.AsSpan(y * Width, Width);
}
