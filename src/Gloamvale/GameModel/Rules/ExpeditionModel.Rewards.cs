/*
 * Draws the reward that FinishExpedition hands out. ChooseReward tries the table of once-only
 * items first and falls back to an ordinary item when that misses or has nothing left. Nothing is
 * stored here, so the caller has to save the item.
 */
using GeneratedCommon;
using PvCommon.Randoms;

namespace Pelvane.Gloamvale;

public sealed partial class ExpeditionModel
{
    /// <summary>Rewards are no part of a replay, so no seed is kept.</summary>
    private MersenneTwisterRandom Lots => field ??= new((uint)Parent.TimeService.Clock.GetUtcNow().Ticks);

    /// <summary>Draws what an expedition brings home: perhaps something that comes only once, else an ordinary item.</summary>
    private (Item Reward, bool IsJustOnce) ChooseReward(ExpeditionMaster expedition)
    {
        var id = Parent.ItemModel.GetMaxItemId() + 1;
        // The chance is in ten-thousandths: 250 means 2.5 percent.
        if (expedition.JustOnceItemLotteryTable is { } table && Lots.Next(10_000) < table.Probability)
        {
            ItemLotteryItem[] left = [.. table.Rewards.Where(reward => !Repository.AcquiredItemIds.TryGetItem(new(reward.ItemMasterId), out _))];
            if (left.Length > 0)
            {
                return (new Item(id, Choose(left).Id, 0, null, isCursed: false).With(Masters), true);
            }
        }

        var master = Choose(expedition.Rewards);
        var ability = expedition.LotteryAbility(master, Lots);
        return (new Item(id, master.Id, master.CalcItemValue(Lots), ability, isCursed: false).With(Masters), false);
    }

    private ItemMaster Choose(ItemLotteryItem[] items)
    {
        // Weights need not add up to a fixed total. With weights 30 and 70, a draw of 45 passes
        // the first, becomes 15 and picks the second.
        var draw = Lots.Next(items.Sum(item => item.Probability));
        foreach (var item in items)
        {
            if (draw < item.Probability)
            {
                return item.ItemMaster!;
            }

            draw -= item.Probability;
        }

        throw new InvalidOperationException("マスターデータに不整合があります");
    }
}
