namespace InGame;

/// <summary>What a run is worth in the rankings.</summary>
public static class ScoreCalculator
{
    public static int Calc(int floorNumber, int gold, IEnumerable<Item> items, int achievementBonus, int floorReachingBonusScore) =>
        gold
        + achievementBonus
        + floorReachingBonusScore * Math.Max(0, floorNumber - 1)
        + items.Sum(item => item.ItemMaster?.GetSellingPrice(item.Value) ?? 0);
}
