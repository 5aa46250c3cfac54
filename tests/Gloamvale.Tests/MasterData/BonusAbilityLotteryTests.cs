using GeneratedCommon;
using Pelvane.Gloamvale;
using PvCommon.Randoms;
using PvCommon.Tests.Base.Randoms;

namespace Gloamvale.Tests.MasterData;

public class BonusAbilityLotteryTests
{
    private static readonly ItemMaster Sword = new() { Type = ItemCategoryType.Weapon, Rank = 1 };

    /// <summary>Ranks 1 and 2: each gives 5 and, more rarely, 6 points of attack.</summary>
    private static readonly CacheMasterRepository Masters = new(
    [
        new[] { new BonusAbilityLotteryMaster(ItemCategoryType.Weapon, [Table(1), Table(2)]) },
    ]);

    [Theory]
    [InlineData(1, new uint[] { 49, 0 }, 1, 5)]
    [InlineData(1, new uint[] { 50, 3000 }, 2, 6)]
    [InlineData(1, new uint[] { 80, 4000 }, 0, 0)]
    [InlineData(3, new uint[] { 0, 0 }, 2, 5)]
    [InlineData(0, new uint[] { 0 }, 0, 0)]
    public void TheRankIsDrawnBeforeTheAbility(int itemRank, uint[] draws, int rank, int points)
    {
        var random = new ScriptedRandom(draws);

        var drawn = Masters.LotteryAbility([new(0, 50), new(1, 30)], new() { Type = ItemCategoryType.Weapon, Rank = itemRank }, random);

        Assert.Equal((rank, points), (drawn?.CorrectedRank ?? 0, drawn?.Ability?.Value ?? 0));
        Assert.Equal(0, random.Left);
    }

    [Fact]
    public void ARedrawFindsSomethingBetterOrGivesUp()
    {
        var better = Masters.RedrawAbility(1, new(AbilityType.OffenseUp, 5), Sword, new ScriptedRandom(0, 9999, 2999, 3000));

        Assert.Equal(6, better?.Ability?.Value);
        Assert.Null(Masters.RedrawAbility(1, new(AbilityType.OffenseUp, 6), Sword, new XorshiftRandom()));
        Assert.Null(Masters.RedrawAbility(0, new(AbilityType.OffenseUp, 5), Sword, new ScriptedRandom()));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(5, 1)]
    [InlineData(6, 2)]
    [InlineData(10, 2)]
    [InlineData(11, null)]
    public void EachRangeOfFloorsHasItsRanks(int floor, int? rank)
    {
        var dungeon = new DungeonMaster { BonusAbilityRankLotteryTables = [new(5, [new(0, 100)]), new(5, [new(1, 100)])] }.With(Masters);

        Assert.Equal(rank, dungeon.LotteryAbility(Sword, floor, new ScriptedRandom(0, 0))?.CorrectedRank);
    }

    private static BonusAbilityLotteryTable Table(int rank) =>
        new(rank, [new(new(AbilityType.OffenseUp, 5), 3000), new(new(AbilityType.OffenseUp, 6), 1000)]);
}
