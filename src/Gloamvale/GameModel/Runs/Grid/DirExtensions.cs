namespace InGame;

public static class DirExtensions
{
    private static readonly Loc[] Deltas =
        [new(-1, 0), new(-1, 1), new(0, 1), new(1, 1), new(1, 0), new(1, -1), new(0, -1), new(-1, -1)];

    /// <summary>The step of one cell; none for a value that is no direction.</summary>
    public static Loc Delta(this Dir dir) => IsValid(dir) ? Deltas[(int)dir] : Loc.Zero;

    /// <summary>Turns by eighths; 0 or fewer leave the direction as it is.</summary>
    public static Dir Clockwise(this Dir dir, int n) => IsValid(dir) && n > 0 ? (Dir)(((int)dir + n) % 8) : dir;

    public static Dir Anticlockwise(this Dir dir, int n) => IsValid(dir) && n > 0 ? (Dir)(((int)dir + 8 - n % 8) % 8) : dir;

    public static Dir Right(this Dir dir) => dir.Clockwise(2);

    public static Dir Left(this Dir dir) => dir.Anticlockwise(2);

    public static Dir DiagonallyRight(this Dir dir) => dir.Clockwise(1);

    public static Dir DiagonallyLeft(this Dir dir) => dir.Anticlockwise(1);

    public static Dir Opposite(this Dir dir) => IsValid(dir) ? dir.Clockwise(4) : Dir.S;

    public static bool IsDiagonal(this Dir dir) => dir is Dir.NE or Dir.SE or Dir.SW or Dir.NW;

    public static Dir[] Forwards5(this Dir front) =>
        [front, front.Clockwise(1), front.Anticlockwise(1), front.Clockwise(2), front.Anticlockwise(2)];

    public static Dir[] Forwards8(this Dir front) =>
        [.. front.Forwards5(), front.Clockwise(3), front.Anticlockwise(3), front.Opposite()];

    /// <summary>The step as columns (x) and rows (y); north for a value that is no direction.</summary>
    public static (int X, int Y) ToVector2(this Dir dir)
    {
        var delta = (IsValid(dir) ? dir : Dir.N).Delta();
        return (delta.Col, delta.Row);
    }

    private static bool IsValid(Dir dir) => (uint)dir < 8;
}
