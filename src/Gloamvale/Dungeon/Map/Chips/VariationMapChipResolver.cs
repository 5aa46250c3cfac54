/*
 * Turns a floor's theme into the number of a tile to draw, picking among variants by chance. The
 * methods share the generator and nothing else, so the order of calls decides which tiles come
 * out. A theme without an arm of its own gets the basic tile and takes no draw.
 */
using PvCommon.Randoms;
using static InGame.MapChipNo;

namespace InGame;

/// <summary>Picks among tiles that mean the same, so that a floor doesn't look stamped. It draws from a generator of the view's own.</summary>
public sealed class VariationMapChipResolver(DungeonMapChipType mapChipType, RandomBase random)
{
    /// <summary>
    /// A Volcano draw of 1 to 65 gives the plain tile, 66 to 85 the next and 86 to 100 the third.
    /// </summary>
    public int GetFloorMapChipId() => mapChipType switch
    {
        DungeonMapChipType.Normal or DungeonMapChipType.Ice or DungeonMapChipType.Temple or DungeonMapChipType.SatanCastle =>
            random.Next(10) < 3 ? PlainFloor + 1 : PlainFloor,
        DungeonMapChipType.Forest => random.Next(10) switch { < 7 => PlainFloor, < 9 => PlainFloor + 1, _ => PlainFloor + 2 },
        DungeonMapChipType.Volcano => random.Next(1, 101) switch { <= 65 => PlainFloor, <= 85 => PlainFloor + 1, _ => PlainFloor + 2 },
        _ => PlainFloor,
    };

    /// <summary>
    /// The arms are tried in order, and the range rests on the enum's order, so the named themes
    /// stand before it. A Temple may draw twice: 0 to 2 first, then 6 to 9, gives TempleWall, 12 %
    /// in all.
    /// </summary>
    public int GetFrontWallMapChipId() => mapChipType switch
    {
        DungeonMapChipType.Temple when random.Next(10) > 2 => FrontWall,
        DungeonMapChipType.Temple => random.Next(10) > 5 ? TempleWall : TorchWall,
        DungeonMapChipType.Remains => random.Next(10) < 4 ? TorchWall : FrontWall,
        >= DungeonMapChipType.Normal and <= DungeonMapChipType.Volcano => random.Next(10) < 3 ? TorchWall : FrontWall,
        _ => FrontWall,
    };

    public int GetWallMapChipIdSurroundByWalls() => mapChipType switch
    {
        DungeonMapChipType.Normal => random.Next(10) switch { < 7 => Wall, < 9 => Wall + 1, _ => Wall + 2 },
        DungeonMapChipType.Ice or DungeonMapChipType.Temple => random.Next(10) >= 7 ? Wall + 1 : Wall,
        DungeonMapChipType.SatanCastle or DungeonMapChipType.Forest or DungeonMapChipType.Remains =>
            random.Next(10) >= 8 ? Wall + 1 : Wall,
        DungeonMapChipType.Volcano => random.Next(10) >= 9 ? Wall + 1 : Wall,
        _ => Wall,
    };
}
