/*
 * Picks a tile number for each cell in the constructor and hands it out through the indexer. Locs
 * leads both passes: the first chooses by the cell's character and neighbors, the second adjusts
 * walls above torches on Remains maps. One seeded random source serves all cells in turn, so
 * changing their order or the draws changes the tiles.
 */
using PvCommon.Randoms;

namespace InGame;

/// <summary>The tile of every cell. The same map always gets the same ones; the stairs' cell gets none.</summary>
public sealed class MapChipPlan
{
    private readonly MapModel _map;
    private readonly int[,] _chips;

    public MapChipPlan(MapModel map)
    {
        _map = map;
        // The stairs' cell is never written and keeps 0, the same number as PlainFloor.
        _chips = new int[map.Rows, map.Cols];
        // The seed comes from the map alone: 40 rows, 60 columns and 8 rooms give 19200.
        var random = new XorshiftRandom((uint)(map.Rows * map.Cols * map.Rooms.Length));
        var resolver = new VariationMapChipResolver((DungeonMapChipType)map.MapChipId, random);
        foreach (var loc in Locs)
        {
            _chips[loc.Row, loc.Col] = Choose(loc, resolver);
        }

        if (map.MapChipId == (int)DungeonMapChipType.Remains)
        {
            FinishRemains();
        }
    }

    /// <summary>Every cell but the stairs', row by row.</summary>
    public IEnumerable<Loc> Locs
    {
        get
        {
            for (var row = 0; row < _map.Rows; row++)
            {
                for (var col = 0; col < _map.Cols; col++)
                {
                    if (new Loc(row, col) is var loc && loc != _map.StairsLoc)
                    {
                        yield return loc;
                    }
                }
            }
        }
    }

    public int this[Loc loc] => _chips[loc.Row, loc.Col];

    private int Choose(Loc loc, VariationMapChipResolver resolver)
    {
        var cell = _map.GetMapChar(loc);
        if (cell is not (MapCell.Wall or MapCell.Water))
        {
            return resolver.GetFloorMapChipId();
        }

        Span<int> neighbors = stackalloc int[9];
        MapChipUtils.FindNeighbors(_map, loc, cell, neighbors);
        return cell == MapCell.Wall
            ? MapChipUtils.GetWallMapChipNo(neighbors, resolver)
            : MapChipUtils.GetWaterMapChipNo(neighbors);
    }

    // The torches of the ruins reach into the wall above, but not over its edge.
    private void FinishRemains()
    {
        foreach (var loc in Locs)
        {
            // The row is tested before the index, as row 0 has no cell above. Only tiles 12 and 13
            // become 14; others, such as FrontWall, stay.
            if (this[loc] == MapChipNo.TorchWall && loc.Row > 0 && _chips[loc.Row - 1, loc.Col] is MapChipNo.Wall or MapChipNo.Wall + 1)
            {
                _chips[loc.Row - 1, loc.Col] = MapChipNo.WallOverTorch;
            }
        }
    }
}
