using PvCommon.Graphs;

namespace InGame;

/// <summary>A cell of the floor, or the way from one cell to another. Rows grow southwards, columns eastwards.</summary>
public readonly record struct Loc(int Row, int Col)
{
    public static readonly Loc Zero;

    public static Loc operator +(Loc a, Loc b) => new(a.Row + b.Row, a.Col + b.Col);

    public static Loc operator -(Loc a, Loc b) => new(a.Row - b.Row, a.Col - b.Col);

    /// <summary>Reads the packed form of suspend records.</summary>
    public static Loc From(int value) => new((value >> 8) & 0xFF, value & 0xFF);

    public static Loc FromGraphPosition(Position position) => new(position.Y, position.X);

    /// <summary>Packs the cell for a suspend record; both coordinates lie in 0 to 255 on every floor.</summary>
    public int ToInterruptionData() => (Row << 8) | Col;

    public Position ToGraphPosition() => new(Col, Row);

    public Loc Forward(Dir front) => this + front.Delta();

    public Loc Forward(Dir front, int n)
    {
        var delta = front.Delta();
        return new Loc(Row + n * delta.Row, Col + n * delta.Col);
    }

    public Loc Backward(Dir front) => Forward(front.Opposite());

    public Loc Right(Dir front) => Forward(front.Right());

    public Loc Left(Dir front) => Forward(front.Left());

    public Loc DiagonallyRight(Dir front) => Forward(front.DiagonallyRight());

    public Loc DiagonallyLeft(Dir front) => Forward(front.DiagonallyLeft());

    public Loc[] Forwards3(Dir front) => [Forward(front), DiagonallyRight(front), DiagonallyLeft(front)];

    public Loc[] ForwardsCross3(Dir front) => [Forward(front), Right(front), Left(front)];

    public Loc[] Forwards5(Dir front) => Array.ConvertAll(front.Forwards5(), Forward);

    public Loc[] Forwards5AndBackward(Dir front) => [.. Forwards5(front), Backward(front)];

    public Loc[] Forwards8(Dir front) => Array.ConvertAll(front.Forwards8(), Forward);

    public Loc[] ForwardsDiagonally(Dir front) => [DiagonallyRight(front), DiagonallyLeft(front)];

    public Loc[] Sides(Dir front) => [Right(front), Left(front)];

    /// <summary>The surrounding cells, row by row.</summary>
    public Loc[] Neighbors() =>
    [
        new(Row - 1, Col - 1), new(Row - 1, Col), new(Row - 1, Col + 1),
        new(Row, Col - 1), new(Row, Col + 1),
        new(Row + 1, Col - 1), new(Row + 1, Col), new(Row + 1, Col + 1),
    ];

    /// <summary>North, south, west, east.</summary>
    public Loc[] NeighborsCross() => [new(Row - 1, Col), new(Row + 1, Col), new(Row, Col - 1), new(Row, Col + 1)];

    public bool IsNeighbor(Loc loc) => ChebyshevDistance(loc) == 1;

    public bool IsNeighborCross(Loc loc) => ManhattanDistance(loc) == 1;

    /// <summary>Whether both the row and the column differ, not only on 45° lines.</summary>
    public bool IsDiagonal(Loc loc) => Row != loc.Row && Col != loc.Col;

    public bool IsLine(Loc loc) => !IsDiagonal(loc) || Math.Abs(Row - loc.Row) == Math.Abs(Col - loc.Col);

    public int SquareDistance(Loc loc) => (Row - loc.Row) * (Row - loc.Row) + (Col - loc.Col) * (Col - loc.Col);

    public int ManhattanDistance(Loc loc) => Math.Abs(Row - loc.Row) + Math.Abs(Col - loc.Col);

    public int ChebyshevDistance(Loc loc) => Math.Max(Math.Abs(Row - loc.Row), Math.Abs(Col - loc.Col));

    public Loc Sign() => new(Math.Sign(Row), Math.Sign(Col));

    /// <summary>Only the signs of the distances count; the same cell lies north.</summary>
    public Dir Toward(Loc to) => (Math.Sign(to.Row - Row), Math.Sign(to.Col - Col)) switch
    {
        (-1, -1) => Dir.NW,
        (-1, 1) => Dir.NE,
        (0, -1) => Dir.W,
        (0, 1) => Dir.E,
        (1, -1) => Dir.SW,
        (1, 0) => Dir.S,
        (1, 1) => Dir.SE,
        _ => Dir.N,
    };

    /// <summary>Among equally near cells, the first.</summary>
    public Loc NearestLoc(Loc[] locs) => Best(locs, static (distance, best) => distance < best);

    public Loc FarthestLoc(Loc[] locs) => Best(locs, static (distance, best) => distance > best);

    /// <summary>The cells of a 2 × 2 object that stands here.</summary>
    public Loc[] Quad() => [this, new(Row + 1, Col), new(Row, Col + 1), new(Row + 1, Col + 1)];

    /// <summary>The cells before a 2 × 2 object that stands here.</summary>
    public Loc[] FrontQuad(Dir front) => front switch
    {
        Dir.N => [new(Row - 1, Col), new(Row - 1, Col + 1)],
        Dir.NE => [new(Row - 1, Col + 2)],
        Dir.E => [new(Row, Col + 2), new(Row + 1, Col + 2)],
        Dir.SE => [new(Row + 2, Col + 2)],
        Dir.S => [new(Row + 2, Col), new(Row + 2, Col + 1)],
        Dir.SW => [new(Row + 2, Col - 1)],
        Dir.W => [new(Row, Col - 1), new(Row + 1, Col - 1)],
        _ => [new(Row - 1, Col - 1)],
    };

    public override int GetHashCode() => Row ^ Col;

    public override string ToString() => $"({Row}, {Col})";

    private Loc Best(Loc[] locs, Func<int, int, bool> isBetter)
    {
        var best = locs[0];
        foreach (var loc in locs)
        {
            if (isBetter(SquareDistance(loc), SquareDistance(best)))
            {
                best = loc;
            }
        }

        return best;
    }
}
