using InGame;

namespace MapGenerator;

/// <summary>A straight piece of a passage, one cell wide.</summary>
public sealed record Passage(Rectangle Bounds)
{
    public void Fill(char[,] grid) => Bounds.Fill(grid, MapCell.Passage);
}
