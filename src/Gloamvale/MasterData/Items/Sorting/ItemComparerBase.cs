namespace Pelvane.Gloamvale;

/// <summary>The order in which items are shown everywhere: by group, then by their own order, then by name.</summary>
public abstract class ItemComparerBase
{
    public static ItemSortingOrder ConvertEquipmentSortingOrder(ItemCategoryType categoryType) => categoryType switch
    {
        ItemCategoryType.Shield => ItemSortingOrder.EquippedShield,
        ItemCategoryType.Accessory => ItemSortingOrder.EquippedAccessory,
        ItemCategoryType.Arrow => ItemSortingOrder.EquippedArrow,
        _ => ItemSortingOrder.EquippedWeapon,
    };

    /// <summary>What has no group of its own stands among the weapons.</summary>
    public static ItemSortingOrder ConvertItemCategorySortingOrder(ItemCategoryType categoryType) => categoryType switch
    {
        ItemCategoryType.Shield => ItemSortingOrder.Shield,
        ItemCategoryType.Arrow => ItemSortingOrder.Arrow,
        ItemCategoryType.Food => ItemSortingOrder.Food,
        ItemCategoryType.Potion => ItemSortingOrder.Potion,
        ItemCategoryType.Magic => ItemSortingOrder.Magic,
        ItemCategoryType.Wand => ItemSortingOrder.Wand,
        ItemCategoryType.Gold => ItemSortingOrder.Gold,
        ItemCategoryType.Accessory => ItemSortingOrder.Accessory,
        _ => ItemSortingOrder.Weapon,
    };

    public static int CompareItemMaster(ItemMaster a, ItemMaster b) => Compare(a, b, a.Order.CompareTo(b.Order));

    /// <summary>Compares by group, then by the given order, then by name, which sorts alike on every machine.</summary>
    protected static int Compare(ItemMaster a, ItemMaster b, int order)
    {
        var group = ConvertItemCategorySortingOrder(a.Type).CompareTo(ConvertItemCategorySortingOrder(b.Type));
        return group != 0 ? group
            : order != 0 ? order
            : string.CompareOrdinal(a.Name, b.Name);
    }
}
