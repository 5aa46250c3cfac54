/*
 * Turns the comma-separated layers of a floor master into a grid of cells and lists of enemies,
 * items, traps and tips. All the work happens in the constructor; the Read methods only hand out
 * what it stored. The map layer comes first, because trimming it yields the shift that moves every
 * other layer's positions onto the final grid, and because enemies, items and traps are then
 * checked against that grid. Traps are also checked against the items already kept.
 */
using System.Globalization;

namespace InGame;

/// <summary>Reads a floor that was drawn by hand. Things that stand where they can't are left out.</summary>
public sealed class FixedFloorReader
{
    /// <summary>Item values lie below this.</summary>
    public const int ItemValueCount = 195;

    /// <summary>
    /// Serves twice: in the map layer it becomes wall, in the other layers it means that nothing
    /// stands there.
    /// </summary>
    private const int NoneValue = -1;
    private const int TiledPlayerCellValue = 120;
    private const int MarginRow = 10;
    private const int MarginCol = 4;

    // Each band of drawn values stands for the items of one category.
    private static readonly (int First, int ItemId)[] ItemBands =
        [(165, 900), (150, 800), (120, 700), (90, 600), (60, 500), (45, 400), (30, 300), (15, 200), (0, 100)];

    /// <summary>
    /// Must be set before the object layers are filtered, since GetCell and IsDry read it.
    /// </summary>
    private readonly FixedMapData _map;
    private readonly FixedEnemyData[]? _enemies;
    private readonly FixedItemData[]? _items;
    private readonly FixedTrapData[]? _traps;
    private readonly FixedTipsData[]? _tips;

    public FixedFloorReader(FixedFloorMaster master)
    {
        var values = ReadLayer(master.MapData);
        var (map, offset) = Utils.TrimMargin(ReadCells(values));
        // One shift serves all layers. If trimming took off 2 rows and 3 columns, it is (10 - 2, 4
        // - 3) = (8, 1), and a thing drawn at (5, 6) ends up at (13, 7).
        var shift = new Loc(MarginRow, MarginCol) - offset;
        _map = new FixedMapData(
            Utils.WithMargin(map, MarginRow, MarginCol),
            FindLast(values, value => value == TiledPlayerCellValue) + shift,
            FindLast(values, IsStairs) + shift);

        // Only walls and the player's cell rule an enemy out, so it may stand in water. A drawn 0
        // is enemy 1.
        _enemies = ReadObjects(master.EnemyData, shift, (value, loc) => new FixedEnemyData(value + 1, loc))?
            .Where(enemy => GetCell(enemy.Loc) != MapCell.Wall && enemy.Loc != _map.PlayerLoc).ToArray();
        _items = ReadObjects(master.ItemData, shift, (value, loc) => new FixedItemData(ToItemId(value), loc))?
            .Where(item => IsDry(item.Loc)).ToArray();
        // An item wins over a trap on the same cell, so the items must be read first. Without an
        // item layer there is nothing to collide with and the comparison with true lets the trap
        // pass.
        _traps = ReadObjects(master.TrapData, shift, (value, loc) => new FixedTrapData(value + 100, loc))?
            .Where(trap => IsDry(trap.Loc) && _items?.Any(item => item.Loc == trap.Loc) != true).ToArray();
        // Tips are kept whatever the terrain under them.
        _tips = ReadObjects(master.TipsData, shift, (value, loc) => new FixedTipsData(value + 1, loc))?.ToArray();
    }

    public FixedMapData ReadMapData() => _map;

    /// <summary>Null, as for the other things, means that the floor leaves them to chance.</summary>
    public FixedEnemyData[]? ReadEnemyDataArray() => _enemies;

    public FixedItemData[]? ReadItemDataArray() => _items;

    public FixedTrapData[]? ReadTrapDataArray() => _traps;

    public FixedTipsData[]? ReadTipsDataArray() => _tips;

    public static bool IsStairs(int tileId) => tileId is 96 or 97 or 98;

    public static bool IsWall(int tileId) => ToCell(tileId) == MapCell.Wall;

    /// <summary>
    /// The invariant culture keeps the result the same on every device. Spaces around the number
    /// are accepted; text such as "1.5" or a number too large for an int gives the default.
    /// </summary>
    public static int ParseInt(string s, int defaultValue) =>
        int.TryParse(s, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;

    /// <summary>The item that a drawn value stands for.</summary>
    public static int ToItemId(int value)
    {
        // A value beyond the bands is not dropped: its item stays in the list with id 0.
        if (value >= ItemValueCount)
        {
            return 0;
        }

        // The bands run from high to low, so the first one that fits is the right one. 47 falls
        // into the band from 45 and gives 47 - 45 + 400 = 402.
        var (first, itemId) = Array.Find(ItemBands, band => value >= band.First);
        return value - first + itemId;
    }

    /// <summary>A grid of numbers as wide as its longest line; what is missing or no number counts as empty.</summary>
    private static int[,] ReadLayer(string text)
    {
        // Trimming drops blank lines at the start, so they don't count as rows.
        var lines = Array.ConvertAll(text.Trim().SplitLines(), line => line.Split(','));
        var values = Utils.CreateArray2D(lines.Length, lines.Max(line => line.Length), NoneValue);
        for (var row = 0; row < lines.Length; row++)
        {
            for (var col = 0; col < lines[row].Length; col++)
            {
                values[row, col] = ParseInt(lines[row][col], NoneValue);
            }
        }

        return values;
    }

    private static char[,] ReadCells(int[,] values)
    {
        // Every cell is translated before any passage is sought, since the tests below look at
        // neighbours on all sides.
        var map = new char[values.GetLength(0), values.GetLength(1)];
        foreach (var loc in GetLocs(values))
        {
            map[loc.Row, loc.Col] = ToCell(values[loc.Row, loc.Col]);
        }

        // One cell wide, it is a passage; so are the corners and crossings between passages.
        foreach (var loc in GetLocs(values))
        {
            if (map[loc.Row, loc.Col] == MapCell.Room && IsNarrow(map, loc))
            {
                map[loc.Row, loc.Col] = MapCell.Passage;
            }
        }

        // At a corner, two open sides lie at right angles, so the pass above leaves it a room;
        // with a passage on both it has 2 neighbours and turns. A room cell before a single door
        // has 1 and stays. Cells turned here already count for the later ones.
        foreach (var loc in GetLocs(values))
        {
            if (map[loc.Row, loc.Col] == MapCell.Room
                && loc.NeighborsCross().Count(neighbor => MapBuilder.GetCell(map, neighbor) == MapCell.Passage) > 1)
            {
                map[loc.Row, loc.Col] = MapCell.Passage;
            }
        }

        return map;
    }

    private static bool IsNarrow(char[,] map, Loc loc)
    {
        return (IsWalled(Dir.N) && IsWalled(Dir.S)) || (IsWalled(Dir.W) && IsWalled(Dir.E));

        bool IsWalled(Dir dir) => MapBuilder.GetCell(map, loc.Forward(dir)) == MapCell.Wall;
    }

    /// <summary>
    /// The player's mark and the stairs are drawn in place of the ground, so they count as room. A
    /// number that no arm lists, such as 3, becomes water.
    /// </summary>
    private static char ToCell(int value) => value switch
    {
        0 or 1 or 2 or TiledPlayerCellValue => MapCell.Room,
        _ when IsStairs(value) => MapCell.Room,
        NoneValue or 12 or 13 or 14 or 24 or 25 or 26 or 36 or 38 or 48 or 49 or 50
            or 60 or 61 or 72 or 73 or 84 or 85 or 86 or 108 or 109 => MapCell.Wall,
        _ => MapCell.Water,
    };

    /// <summary>
    /// If the value was drawn more than once, the lowest row wins, and in it the rightmost cell.
    /// Null means that it was not drawn.
    /// </summary>
    private static Loc? FindLast(int[,] values, Func<int, bool> predicate)
    {
        Loc? last = null;
        foreach (var loc in GetLocs(values))
        {
            if (predicate(values[loc.Row, loc.Col]))
            {
                last = loc;
            }
        }

        return last;
    }

    /// <summary>
    /// A missing layer gives null, a layer without objects an empty sequence; callers rely on the
    /// difference. The query runs only when the constructor turns it into an array.
    /// </summary>
    private static IEnumerable<T>? ReadObjects<T>(string? text, Loc shift, Func<int, Loc, T> create)
    {
        if (text is null)
        {
            return null;
        }

        var values = ReadLayer(text);
        return GetLocs(values)
            .Where(loc => values[loc.Row, loc.Col] >= 0)
            .Select(loc => create(values[loc.Row, loc.Col], loc + shift));
    }

    /// <summary>Row by row.</summary>
    private static IEnumerable<Loc> GetLocs(int[,] grid)
    {
        for (var row = 0; row < grid.GetLength(0); row++)
        {
            for (var col = 0; col < grid.GetLength(1); col++)
            {
                yield return new Loc(row, col);
            }
        }
    }

    private char GetCell(Loc loc) => MapBuilder.GetCell(_map.Map, loc);

    /// <summary>
    /// Leaves out water as well as wall, which is stricter than the rule for enemies.
    /// </summary>
    private bool IsDry(Loc loc) => GetCell(loc) is MapCell.Room or MapCell.Passage;

    /// <summary>The floor's grid, and where the player and the way down stand if the floor says so.</summary>
    public sealed record FixedMapData(char[,] Map, Loc? PlayerLoc, Loc? StairsLoc);

    public sealed record FixedEnemyData(int EnemyId, Loc Loc);

    public sealed record FixedItemData(int ItemId, Loc Loc);

    public sealed record FixedTrapData(int TrapId, Loc Loc);

    public sealed record FixedTipsData(int TipsId, Loc Loc);
}
