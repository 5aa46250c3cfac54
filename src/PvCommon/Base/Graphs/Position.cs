namespace PvCommon.Graphs;

/// <summary>A cell of a grid: column and row.</summary>
public readonly record struct Position(int X, int Y)
{
    public static int LengthSquared(Position p, Position q)
    {
        var (dx, dy) = (p.X - q.X, p.Y - q.Y);
        return dx * dx + dy * dy;
    }

    public override int GetHashCode() => X * 374761393 + Y;

    public override string ToString() => $"({X}, {Y})";
}
