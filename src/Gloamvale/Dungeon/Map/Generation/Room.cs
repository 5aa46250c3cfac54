using InGame;

namespace MapGenerator;

public sealed class Room(Rectangle bounds, IReadOnlyList<Border> adjacentBorders)
{
    public Rectangle Bounds { get; } = bounds;

    /// <summary>The lines around the room's block.</summary>
    public IReadOnlyList<Border> AdjacentBorders { get; } = adjacentBorders;

    /// <summary>The passages that lead from this room to a line.</summary>
    public List<Passage> ConnectedPassages { get; } = [];

    public void Fill(char[,] grid) => Bounds.Fill(grid, MapCell.Room);
}
