namespace MapGenerator;

/// <summary>A block of cells with both ends included; a line is one cell wide.</summary>
public readonly record struct Rectangle(int Left, int Right, int Top, int Bottom)
{
    public int Width => Right - Left + 1;

    public int Height => Bottom - Top + 1;

    /// <exception cref="InvalidOperationException">The block is no line.</exception>
    public bool IsHorizontal =>
        Top == Bottom || (Left == Right ? false : throw new InvalidOperationException($"({this}) is neither one row nor one column."));

    public bool Intersects(Rectangle other) => GetIntersectionWith(other) is not null;

    /// <summary>The shared cells, or none.</summary>
    public Rectangle? GetIntersectionWith(Rectangle other) =>
        Left > other.Right || Right < other.Left || Top > other.Bottom || Bottom < other.Top
            ? null
            : new Rectangle(Math.Max(Left, other.Left), Math.Min(Right, other.Right), Math.Max(Top, other.Top), Math.Min(Bottom, other.Bottom));

    /// <summary>The line with the distance to other passages on both of its sides.</summary>
    public Rectangle Widen() => Top == Bottom
        ? this with { Top = Top - Const.MinDistance, Bottom = Bottom + Const.MinDistance }
        : this with { Left = Left - Const.MinDistance, Right = Right + Const.MinDistance };

    public void Fill(char[,] grid, char cell)
    {
        for (var row = Top; row <= Bottom; row++)
        {
            for (var col = Left; col <= Right; col++)
            {
                grid[row, col] = cell;
            }
        }
    }

    public override string ToString() => $"left:{Left} top:{Top} right:{Right} bottom:{Bottom}";
}
