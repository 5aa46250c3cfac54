namespace Pelvane.Gloamvale;

public sealed partial class ItemModel
{
    /// <summary>Takes items out of the storehouse.</summary>
    /// <returns>Whether the bag has room for them.</returns>
    public bool MoveToBaggage(int characterMasterId, IReadOnlyCollection<int> ids)
    {
        if (BaggageItems.Items.Count() + ids.Count > Parent.CharacterModel.GetBaggageCapacity(characterMasterId))
        {
            return false;
        }

        var (moved, others) = Split(StorehouseItems.Items, ids);
        ResetItems(others, [.. BaggageItems.Items, .. moved], EquippedItemIds.Items.Select(id => id.Value));
        return true;
    }

    /// <summary>Puts items of the bag into the storehouse.</summary>
    /// <returns>Whether there is room for them.</returns>
    public bool MoveToStorehouse(IReadOnlyCollection<int> ids)
    {
        if (StorehouseItems.Items.Count() + ids.Count > StorehouseCapacity)
        {
            return false;
        }

        var (moved, others) = Split(BaggageItems.Items, ids);
        ResetItems([.. StorehouseItems.Items, .. moved], others, GetEquippedWithout(ids));
        return true;
    }

    /// <summary>Puts as much of the bag into the storehouse as fits, from its first item on.</summary>
    /// <returns>Whether the bag is empty now.</returns>
    public bool MoveAllBaggageItems()
    {
        if (BaggageItems.Items.Take(StorehouseFreeSpace).Select(item => item.Id).ToArray() is [_, ..] ids)
        {
            MoveToStorehouse(ids);
        }

        return !BaggageItems.Items.Any();
    }

    /// <summary>Replaces all that the player owns.</summary>
    public void ResetItems(IEnumerable<Item> storehouseItems, IEnumerable<Item> baggageItems, IEnumerable<int> equipmentItemIds) => Parent.SaveOnce(() =>
    {
        ResetEquipmentItemIds(equipmentItemIds);
        ResetStorehouseItem(storehouseItems);
        ResetBaggageItem(baggageItems);
    });

    public void SellItem(IReadOnlyCollection<int> ids) => Parent.SaveOnce(() =>
    {
        var (soldBaggage, baggage) = Split(BaggageItems.Items, ids);
        var (soldStorehouse, storehouse) = Split(StorehouseItems.Items, ids);
        ResetItems(storehouse, baggage, GetEquippedWithout(ids));
        AddGold((int)Math.Min(MaximumGoldValue, soldBaggage.Concat(soldStorehouse).Sum(item => (long)item.SellingPrice)));
    });

    /// <summary>Replaces the bag by what came out of a dungeon. There the items had other ids. Those that the tables lack stay behind.</summary>
    public void MovePlayerBaggageFromDungeonToHome(IReadOnlyCollection<int> dungeonPlayerEquippedItemIds, IEnumerable<Item> dungeonPlayerBaggages) => Parent.SaveOnce(() =>
    {
        var nextId = GetMaxItemId() + 1;
        var equipped = new List<int>();
        var items = new List<Item>();
        foreach (var item in dungeonPlayerBaggages.Where(item => Masters.GetItem(item.ItemMasterId) is not null))
        {
            if (dungeonPlayerEquippedItemIds.Contains(item.Id))
            {
                equipped.Add(nextId);
            }

            items.Add(new(nextId++, item.ItemMasterId, item.Value, item.BonusAbility, item.IsCursed));
        }

        ResetEquipmentItemIds(equipped);
        ResetBaggageItem(items);
    });

    public void Sort(ItemStorageType type)
    {
        switch (type)
        {
            case ItemStorageType.Baggage:
                ResetBaggageItem(Sort(BaggageItems.Items, [.. EquippedItemIds.Items.Select(id => id.Value)]));
                break;
            case ItemStorageType.Storehouse:
                ResetStorehouseItem(Sort(StorehouseItems.Items, []));
                break;
        }
    }

    private static IEnumerable<Item> Sort(IEnumerable<Item> items, int[] equippedIds)
    {
        var isArrow = items.ToLookup(item => item.ItemMaster?.Type == ItemCategoryType.Arrow);

        // What is equipped has to survive, so it comes first and takes in the others.
        var arrows = isArrow[true]
            .GroupBy(item => item.ItemMasterId)
            .SelectMany(kind => ArrowStacks.Merge(kind.OrderByDescending(item => equippedIds.Contains(item.Id))));
        return arrows.Concat(isArrow[false]).Order(new ItemComparer(equippedIds));
    }

    private static (Item[] Chosen, Item[] Others) Split(IEnumerable<Item> items, IReadOnlyCollection<int> ids)
    {
        var isChosen = items.ToLookup(item => ids.Contains(item.Id));
        return ([.. isChosen[true]], [.. isChosen[false]]);
    }

    private IEnumerable<int> GetEquippedWithout(IEnumerable<int> ids) => EquippedItemIds.Items.Select(id => id.Value).Except(ids);
}
