/*
 * Holds one item with what the caller has already decided about it; canEquip isn't checked against
 * the item here.
 */
namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>An item at home.</summary>
public sealed class HomeItemOperationDialogModel(ItemModel itemModel, Item item, bool canEquip, bool isEquipped, ItemStorageType selectionType)
{
    public Item Item => item;

    public bool CanEquip => canEquip;

    public bool IsEquipped => isEquipped;

    /// <summary>Where it lies.</summary>
    public ItemStorageType SelectionType => selectionType;

    /// <summary>
    /// Worked out anew at each reading; the dialog hides its box when this is empty.
    /// </summary>
    public string ComparisonText => item.GetComparisonText(itemModel);
}
