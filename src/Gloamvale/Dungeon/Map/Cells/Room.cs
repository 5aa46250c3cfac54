using PvCommon.Randoms;

namespace InGame;

/// <summary>A block of the map with its doors. Water and walls may lie within it.</summary>
public sealed class Room
{
    private readonly char[,] _cells;

    public Room(int id, int row, int col, char[,] cells, Loc[] innerEntrances, Loc[] outerEntrances)
    {
        Id = id;
        Row = row;
        Col = col;
        _cells = cells;
        InnerEntrances = innerEntrances;
        OuterEntrances = outerEntrances;
        RoomCellLocs = [.. Range(false).Where(loc => cells[loc.Row - row, loc.Col - col] == MapCell.Room)];
    }

    /// <summary>The room's place among the map's rooms.</summary>
    public int Id { get; }

    public int Row { get; }

    public int Col { get; }

    public int Height => _cells.GetLength(0);

    public int Width => _cells.GetLength(1);

    public int EndRow => Row + Height - 1;

    public int EndCol => Col + Width - 1;

    /// <summary>Room cells beside a passage, once for each side that touches one.</summary>
    public Loc[] InnerEntrances { get; }

    /// <summary>The passage cells beside them, in the same order.</summary>
    public Loc[] OuterEntrances { get; }

    /// <summary>The dry cells, row by row.</summary>
    public IReadOnlyList<Loc> RoomCellLocs { get; }

    public bool IsEnemyHouse { get; set; }

    /// <summary>Whether the player has been here.</summary>
    public bool IsEntered { get; private set; }

    public Loc[] Corners => [new(Row, Col), new(Row, EndCol), new(EndRow, EndCol), new(EndRow, Col)];

    public Loc[] OutsideCorners
    {
        get
        {
            var corners = Corners;
            return [corners[0].Forward(Dir.NW), corners[1].Forward(Dir.NE), corners[2].Forward(Dir.SE), corners[3].Forward(Dir.SW)];
        }
    }

    public bool IsInside(Loc loc) => loc.Row >= Row && loc.Row <= EndRow && loc.Col >= Col && loc.Col <= EndCol;

    /// <summary>Whether the cell is in the room or beside it.</summary>
    public bool IsInsideIncludingOutside(Loc loc) =>
        loc.Row >= Row - 1 && loc.Row <= EndRow + 1 && loc.Col >= Col - 1 && loc.Col <= EndCol + 1;

    public bool IsInnerEntrance(Loc loc) => InnerEntrances.Contains(loc);

    public bool IsOuterEntrance(Loc loc) => OuterEntrances.Contains(loc);

    public bool IsCorner(Loc loc) => (loc.Row == Row || loc.Row == EndRow) && (loc.Col == Col || loc.Col == EndCol);

    /// <summary>Every cell of the block, row by row, then the passage cells at its doors if asked for.</summary>
    public IEnumerable<Loc> Range(bool isContainsOuterEntrance)
    {
        for (var row = Row; row <= EndRow; row++)
        {
            for (var col = Col; col <= EndCol; col++)
            {
                yield return new Loc(row, col);
            }
        }

        if (!isContainsOuterEntrance)
        {
            yield break;
        }

        foreach (var entrance in OuterEntrances)
        {
            yield return entrance;
        }
    }

    public Loc RandomRoomCellLoc(RandomBase random) => RoomCellLocs.Choose(random);

    public void Enter() => IsEntered = true;

    public override string ToString() => $"Room row:{Row} col:{Col} width:{Width} height:{Height}";
}
