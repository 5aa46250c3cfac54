using System.Numerics;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Where the cat walks: most of the village, and the terrace of the monument.</summary>
public static class CatGrid
{
    /// <summary>Neighbours with the terrace's wall between them. The way up is the stairs beside it.</summary>
    private static readonly NodePosition[] Wall = [new(-2, 1), new(-3, 1)];

    /// <summary>The point of cell (0, 0), in units from the middle of the screen.</summary>
    public static Vector2 StartPosition { get; } = new(40, -171);

    public static IReadOnlyList<NodePosition> Cells { get; } =
    [
        new(4, -3), new(3, -3), new(2, -3), new(4, -2), new(3, -2), new(2, -2), new(1, -2),
        new(0, 1), new(0, 0), new(0, -1), new(0, -2), new(-1, 3), new(-1, 2), new(-1, 1), new(-1, 0), new(-1, -1),
        new(-2, 2), new(-2, 1), new(-2, 0), new(-3, 1, 1), new(-3, 0, 1),
    ];

    /// <summary>The cells one step away, each with its own height.</summary>
    public static IEnumerable<NodePosition> GetNextPositions(NodePosition current) =>
        from step in NodePosition.Steps
        from cell in Cells
        where cell == current + step && !(Wall.Contains(current) && Wall.Contains(cell))
        select cell;

    /// <summary>The cat turns back only at a dead end.</summary>
    public static NodePosition ChooseNext(NodePosition current, NodePosition previous, Random random)
    {
        var neighbours = GetNextPositions(current).ToArray();
        var ways = neighbours.Length == 1 ? neighbours : [.. neighbours.Where(cell => cell != previous)];
        return ways[random.Next(ways.Length)];
    }
}
