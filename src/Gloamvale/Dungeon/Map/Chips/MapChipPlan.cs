using Pelvane.Gloamvale;
using PvCommon.Randoms;

namespace InGame;

/// <summary>The tile of every cell. The same map always gets the same ones; the stairs' cell gets none.</summary>
public sealed class MapChipPlan
{
    private const int FrontWallOpenToTheWest = 72;
    private const int FrontWallOpenToTheEast = 73;

    private readonly MapModel _map;
    private readonly int[,] _chips;

    public MapChipPlan(MapModel map)
    {
        _map = map;
        _chips = new int[map.Rows, map.Cols];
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

    /// <summary>Cells whose tiles have holes through which something shows.</summary>
    public IReadOnlySet<Loc> Backgrounds { get; private set; } = new HashSet<Loc>();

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

    // The walls of the ruins have windows, and their torches reach into the wall above, but not over its edge.
    private void FinishRemains()
    {
        var backgrounds = new HashSet<Loc>();
        foreach (var loc in Locs)
        {
            var chip = this[loc];
            if (chip == MapChipNo.TorchWall && loc.Row > 0 && _chips[loc.Row - 1, loc.Col] is MapChipNo.Wall or MapChipNo.Wall + 1)
            {
                _chips[loc.Row - 1, loc.Col] = MapChipNo.WallOverTorch;
            }

            var isFront = chip is MapChipNo.FrontWall or MapChipNo.TorchWall;
            if (isFront || chip is FrontWallOpenToTheWest or FrontWallOpenToTheEast)
            {
                backgrounds.Add(loc);
            }

            if (isFront || chip == FrontWallOpenToTheEast)
            {
                backgrounds.Add(loc.Forward(Dir.W));
            }

            if (isFront || chip == FrontWallOpenToTheWest)
            {
                backgrounds.Add(loc.Forward(Dir.E));
            }
        }

        backgrounds.RemoveWhere(loc => _map.OutOfMap(loc) || loc == _map.StairsLoc);
        Backgrounds = backgrounds;
    }
}
