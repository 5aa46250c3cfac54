namespace Pelvane.Gloamvale;

/// <summary>Sorts possible rewards: like items, but within a group the last come first.</summary>
public sealed class ItemLotteryItemComparer : ItemComparerBase, IComparer<ItemLotteryItem>
{
    public int Compare(ItemLotteryItem? a, ItemLotteryItem? b)
    {
        var (first, second) = (a!.ItemMaster!, b!.ItemMaster!);
        return Compare(first, second, second.Order.CompareTo(first.Order));
    }
}
