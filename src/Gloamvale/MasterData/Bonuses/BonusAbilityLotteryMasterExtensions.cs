using PvCommon.Randoms;

namespace Pelvane.Gloamvale;

/// <summary>Draws the extra abilities of items. Replays depend on how many numbers are drawn, and in which order.</summary>
public static class BonusAbilityLotteryMasterExtensions
{
    private const int MaxRedraws = 10_000;

    /// <summary>Draws for a new item; nothing when its category has no bonus abilities.</summary>
    public static BonusAbility? LotteryAbility(
        this MasterRepository repository,
        BonusAbilityRankLotteryItem[] bonusAbilityRankLotteryItems,
        ItemMaster itemMaster,
        RandomBase random) =>
        repository.GetBonusAbilityLottery(itemMaster.Type)?.GetRandomAbility(itemMaster.Rank + bonusAbilityRankLotteryItems.GetRandomValue(random), random);

    /// <summary>Draws how far above an item's own rank its ability lies.</summary>
    public static int GetRandomValue(this IEnumerable<BonusAbilityRankLotteryItem> items, RandomBase random)
    {
        var draw = random.Next(100);
        return items.FirstOrDefault(item => (draw -= item.Probability) < 0)?.Value ?? 0;
    }

    /// <summary>Draws from the table of a rank, or from the highest one below it when it lies above them all.</summary>
    public static BonusAbility? GetRandomAbility(this BonusAbilityLotteryMaster lotteryMaster, int rank, RandomBase random)
    {
        rank = Math.Min(rank, lotteryMaster.LotteryTables.Max(table => table.Rank));
        if (Array.Find(lotteryMaster.LotteryTables, table => table.Rank == rank) is not { } table)
        {
            return null;
        }

        var draw = random.Next(10_000);
        var drawn = Array.Find(table.Items, item => (draw -= item.Probability) < 0);
        return drawn is null ? null : new(rank, drawn.Ability);
    }

    /// <summary>Draws another or a stronger ability; nothing when the table hardly offers one.</summary>
    public static BonusAbility? RedrawAbility(this MasterRepository repository, int rank, Ability oldAbility, ItemMaster itemMaster, RandomBase random)
    {
        var lotteryMaster = repository.GetBonusAbilityLottery(itemMaster.Type);
        for (var i = 0; i < MaxRedraws && lotteryMaster is not null; i++)
        {
            var drawn = lotteryMaster.GetRandomAbility(rank, random);
            if (drawn?.Ability is { } ability && (ability.Id != oldAbility.Id || ability.Value > oldAbility.Value))
            {
                return drawn;
            }
        }

        return null;
    }
}
