using Pelvane.Gloamvale;
using PvCommon.Randoms;

namespace InGame;

/// <summary>Picks among tiles that mean the same, so that a floor doesn't look stamped. It draws from a generator of the view's own.</summary>
public sealed class VariationMapChipResolver(DungeonMapChipType mapChipType, RandomBase random)
{
    private const int Floor = 0;
    private const int FrontWall = 25;
    private const int Torch = 84;
    private const int SecondTorch = 108;
    private const int Wall = 12;

    public int GetFloorMapChipId() => mapChipType switch
    {
        DungeonMapChipType.Normal or DungeonMapChipType.Ice or DungeonMapChipType.Temple or DungeonMapChipType.SatanCastle =>
            random.Next(10) < 3 ? Floor + 1 : Floor,
        DungeonMapChipType.Forest => random.Next(10) switch { < 7 => Floor, < 9 => Floor + 1, _ => Floor + 2 },
        DungeonMapChipType.Volcano => random.Next(1, 101) switch { <= 65 => Floor, <= 85 => Floor + 1, _ => Floor + 2 },
        _ => Floor,
    };

    public int GetFrontWallMapChipId() => mapChipType switch
    {
        DungeonMapChipType.Temple when random.Next(10) > 2 => FrontWall,
        DungeonMapChipType.Temple => random.Next(10) > 5 ? SecondTorch : Torch,
        DungeonMapChipType.Remains => random.Next(10) < 4 ? Torch : FrontWall,
        >= DungeonMapChipType.Normal and <= DungeonMapChipType.Volcano => random.Next(10) < 3 ? Torch : FrontWall,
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
