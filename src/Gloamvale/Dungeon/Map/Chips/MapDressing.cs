using PvCommon.Randoms;

namespace InGame;

/// <summary>What lies over the tiles of a floor: the shadows of its walls, and litter. The same map is always dressed alike.</summary>
public static class MapDressing
{
    private const int HeapPercent = 42;
    private const int ScatterPercent = 20;

    /// <summary>The tiles to draw, in this order. The stairs' cell is left out: it is drawn above them.</summary>
    public static IEnumerable<(Loc Loc, int Chip)> Plan(MapModel map)
    {
        var ground = (from row in Enumerable.Range(0, map.Rows)
                      from col in Enumerable.Range(0, map.Cols)
                      let loc = new Loc(row, col)
                      where map.IsNotWallCell(loc) && loc != map.StairsLoc
                      select loc).ToList();
        var random = new XorshiftRandom((uint)ground.Count + 1);
        var littered = new HashSet<Loc>();
        foreach (var loc in ground)
        {
            foreach (var shadow in FindShadows(map, loc))
            {
                yield return (loc, shadow);
            }

            // Litter keeps a cell apart, so that it never looks like a barrier.
            var isCrowded = littered.Contains(loc.Forward(Dir.W)) || littered.Contains(loc.Forward(Dir.N));
            if (!isCrowded && !map.IsWaterCell(loc) && ChooseLitter(map, loc, random) is { } litter)
            {
                littered.Add(loc);
                yield return (loc, litter);
            }
        }
    }

    /// <summary>The tiles that darken a cell beside walls.</summary>
    public static IEnumerable<int> FindShadows(MapModel map, Loc loc)
    {
        bool IsWall(Dir dir) => map.IsWallCell(loc.Forward(dir));

        if (IsWall(Dir.N))
        {
            yield return MapChipNo.NorthShadow;
        }

        if (IsWall(Dir.W))
        {
            yield return MapChipNo.WestShadow;
        }

        if (IsWall(Dir.E))
        {
            yield return MapChipNo.EastShadow;
        }

        if (IsWall(Dir.NW) && !IsWall(Dir.N) && !IsWall(Dir.W))
        {
            yield return MapChipNo.CornerShadow;
        }
    }

    private static int? ChooseLitter(MapModel map, Loc loc, RandomBase random)
    {
        if (FindHeapPlace(map, loc) is { } first && random.Next(100) < HeapPercent)
        {
            return first + random.Next(MapChipNo.HeapKinds);
        }

        return random.Next(100) < ScatterPercent ? MapChipNo.Scatter + random.Next(MapChipNo.ScatterKinds) : null;
    }

    /// <summary>Heaps need a wall on one side and room on the other: in a passage they would seem to block it.</summary>
    private static int? FindHeapPlace(MapModel map, Loc loc)
    {
        bool IsWall(Dir dir) => map.IsWallCell(loc.Forward(dir));

        if ((IsWall(Dir.N) && IsWall(Dir.S)) || (IsWall(Dir.W) && IsWall(Dir.E)) || map.IsPassageCell(loc))
        {
            return null;
        }

        return IsWall(Dir.N) ? MapChipNo.NorthHeap : IsWall(Dir.W) ? MapChipNo.WestHeap : IsWall(Dir.E) ? MapChipNo.EastHeap : null;
    }
}
