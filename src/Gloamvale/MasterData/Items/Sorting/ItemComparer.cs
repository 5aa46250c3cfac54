namespace Pelvane.Gloamvale;

/// <summary>Sorts owned items, those that are equipped first.</summary>
public sealed class ItemComparer(int[]? equippedItemIds) : ItemComparerBase, IComparer<Item>
{
    public ItemSortingOrder GetSortingOrder(Item item)
    {
        var category = item.KnownItemMaster.Type;
        return equippedItemIds?.Contains(item.Id) is true ? ConvertEquipmentSortingOrder(category) : ConvertItemCategorySortingOrder(category);
    }

    public int Compare(Item? a, Item? b)
    {
        var group = GetSortingOrder(a!).CompareTo(GetSortingOrder(b!));
        return group != 0 ? group : CompareItemMaster(a!.KnownItemMaster, b!.KnownItemMaster);
    }
}
