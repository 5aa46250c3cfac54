using System.Collections.Immutable;

namespace InGame;

/// <summary>
/// Chooses tiles by the cells around a cell. A pattern reads from north-west to south-east, row by row: 1 is a cell of
/// the asked kind, 0 another, * either. The first pattern that fits decides.
/// </summary>
public static class MapChipUtils
{
    private const int OpenWater = 9;

    public static ImmutableArray<(int No, string Pattern)> Walls { get; } =
    [
        (24, "111 111 110"), (25, "111 111 *0*"), (26, "111 111 011"), (36, "11* 110 11*"),
        (38, "*11 011 *11"), (48, "110 111 111"), (49, "*0* 111 111"), (50, "011 111 111"),
        (61, "*00 110 11*"), (60, "00* 011 *11"), (73, "11* 110 *00"), (72, "*11 011 00*"),
    ];

    public static ImmutableArray<(int No, string Pattern)> Waters { get; } =
    [
        (3, "*0* 010 *0*"), (6, "011 111 110"), (7, "110 111 010"), (8, "011 111 010"),
        (15, "*0* 010 *1*"), (16, "*0* 011 *0*"), (17, "*0* 110 *0*"), (18, "110 111 011"),
        (19, "010 111 110"), (20, "010 111 011"), (27, "*1* 010 *0*"), (28, "*1* 010 *1*"),
        (29, "*0* 111 *0*"), (30, "111 111 110"), (31, "111 111 010"), (32, "111 111 011"),
        (39, "*0* 011 *10"), (40, "*0* 111 010"), (41, "*0* 110 01*"), (42, "110 111 110"),
        (44, "011 111 011"), (51, "*10 011 *10"), (52, "010 111 010"), (53, "01* 110 01*"),
        (54, "110 111 111"), (55, "010 111 111"), (56, "011 111 111"), (63, "*10 011 *0*"),
        (64, "010 111 *0*"), (65, "01* 110 *0*"), (75, "*0* 011 *11"), (76, "*0* 111 111"),
        (77, "*0* 110 11*"), (87, "*11 011 *11"), (88, "111 111 111"), (89, "11* 110 11*"),
        (99, "*11 011 *0*"), (100, "111 111 *0*"), (101, "11* 110 *0*"), (110, "*0* 111 110"),
        (111, "*0* 111 011"), (112, "*11 011 *10"), (113, "11* 110 01*"), (122, "110 111 *0*"),
        (123, "011 111 *0*"), (124, "*10 011 *11"), (125, "01* 110 11*"),
    ];

    private static readonly (MiniMapId Floor, MiniMapId Water, string Pattern)[] MiniMap =
    [
        (new(3, 90), new(1, 0), "11* 10* *0*"), (new(1, 0), new(2, 0), "*1* 000 *0*"),
        (new(3, 0), new(3, 0), "*11 001 *0*"), (new(1, 90), new(4, 0), "*0* 100 *0*"),
        (new(1, 270), new(5, 0), "*0* 001 *0*"), (new(3, 180), new(6, 0), "*0* 10* 11*"),
        (new(1, 180), new(7, 0), "*0* 000 *1*"), (new(3, 270), new(8, 0), "*0* 001 *11"),
        (new(2, 0), new(9, 0), "*1* 000 *1*"), (new(2, 90), new(10, 0), "*0* 101 *0*"),
        (new(0, 0), new(0, 0), "*1* 101 *0*"), (new(0, 90), new(0, 0), "*1* 100 *1*"),
        (new(0, 180), new(0, 0), "*0* 101 *1*"), (new(0, 270), new(0, 0), "*1* 001 *1*"),
        (new(0, 0), new(0, 0), "*0* 000 *0*"),
    ];

    /// <summary>Marks which of a cell and those around it are of a kind; outside the map there are walls.</summary>
    public static void FindNeighbors(MapModel map, Loc loc, char cell, Span<int> neighbors)
    {
        for (var i = 0; i < neighbors.Length; i++)
        {
            neighbors[i] = map.GetMapChar(loc.Row - 1 + i / 3, loc.Col - 1 + i % 3) == cell ? 1 : 0;
        }
    }

    public static int GetWallMapChipNo(ReadOnlySpan<int> neighbors, VariationMapChipResolver variationMapChipResolver)
    {
        foreach (var (no, pattern) in Walls)
        {
            if (IsMatch(pattern, neighbors))
            {
                return no == MapChipNo.FrontWall ? variationMapChipResolver.GetFrontWallMapChipId() : no;
            }
        }

        return variationMapChipResolver.GetWallMapChipIdSurroundByWalls();
    }

    /// <summary>Whether a tile shows the edge of such a wall. There is none for walls that are one cell thick.</summary>
    public static bool HasWallEdge(ReadOnlySpan<int> neighbors)
    {
        foreach (var (_, pattern) in Walls)
        {
            if (IsMatch(pattern, neighbors))
            {
                return true;
            }
        }

        return false;
    }

    public static int GetWaterMapChipNo(ReadOnlySpan<int> neighbors)
    {
        foreach (var (no, pattern) in Waters)
        {
            if (IsMatch(pattern, neighbors))
            {
                return no;
            }
        }

        return OpenWater;
    }

    /// <summary>None for the few cells that no pattern describes, such as one with walls on all sides.</summary>
    public static MiniMapId? GetMiniMapFloorChipNo(ReadOnlySpan<int> neighbors, char data)
    {
        foreach (var (floor, water, pattern) in MiniMap)
        {
            if (IsMatch(pattern, neighbors))
            {
                return data == MapCell.Water ? water : floor;
            }
        }

        return null;
    }

    private static bool IsMatch(string pattern, ReadOnlySpan<int> neighbors)
    {
        var index = 0;
        foreach (var mark in pattern)
        {
            if (mark == ' ')
            {
                continue;
            }

            if (mark != '*' && mark - '0' != neighbors[index])
            {
                return false;
            }

            index++;
        }

        return true;
    }

    /// <summary>A minimap picture and its turn in degrees.</summary>
    public readonly record struct MiniMapId(int No, float Rot);
}
