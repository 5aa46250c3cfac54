namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>What came home from a run.</summary>
/// <param name="items">In the order of the bag.</param>
/// <param name="isEquipped">Whether an item is still worn.</param>
/// <param name="isEquippedItemCursed">Whether something had to be taken off.</param>
public sealed class DungeonSalvagedItemDialogModel(Item[] items, Func<Item, bool> isEquipped, bool isEquippedItemCursed)
{
    public DungeonSalvagedItemContentModel[] ContentModels { get; } =
        Array.ConvertAll(items, item => new DungeonSalvagedItemContentModel(item, isEquipped(item)));

    public bool IsEquippedItemCursed => isEquippedItemCursed;
}
