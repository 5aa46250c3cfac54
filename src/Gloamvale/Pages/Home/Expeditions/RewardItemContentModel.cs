namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Something that an expedition may bring home.</summary>
/// <param name="lotteryItem">Its line in the lottery.</param>
/// <param name="isAcquired">Whether the player has it; null for what can be had many times.</param>
public sealed class RewardItemContentModel(ItemLotteryItem lotteryItem, bool? isAcquired)
{
    public ItemMaster ItemMaster => lotteryItem.ItemMaster!;

    /// <summary>In ten thousandths.</summary>
    public int Probability => lotteryItem.Probability;

    public bool? IsAcquired => isAcquired;
}
