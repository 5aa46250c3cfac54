using System.Numerics;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A cell of an isometric grid. Two positions on the same cell are equal, whatever their heights.</summary>
/// <param name="X">Grows to the right and down.</param>
/// <param name="Y">Grows to the right and up.</param>
/// <param name="Z">0 on the ground, 1 on a platform.</param>
public readonly record struct NodePosition(int X, int Y, int Z = 0)
{
    public const int NodeWidth = 80;
    public const int NodeHeight = 40;
    public const int NodeHeightOffset = 4;

    /// <summary>The steps to the four neighbours of a cell.</summary>
    public static IReadOnlyList<NodePosition> Steps { get; } = [new(0, -1), new(0, 1), new(-1, 0), new(1, 0)];

    public static NodePosition operator +(NodePosition a, NodePosition b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z);

    public static NodePosition operator -(NodePosition a, NodePosition b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z);

    /// <summary>Where the cell lies on the screen, given the point of cell (0, 0).</summary>
    public Vector2 ToVector(Vector2 start) =>
        start + new Vector2((X + Y) * NodeWidth, (Y - X) * NodeHeight + Z * (NodeHeight + NodeHeightOffset));

    public bool Equals(NodePosition other) => X == other.X && Y == other.Y;

    public override int GetHashCode() => HashCode.Combine(X, Y);
}
