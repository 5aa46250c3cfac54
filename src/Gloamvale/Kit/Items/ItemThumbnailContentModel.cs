namespace Pelvane.Gloamvale.UI;

/// <summary>What the small picture of an item tells.</summary>
public sealed record ItemThumbnailContentModel(ItemCategoryType ItemType, int ImageId, bool IsCursed, bool IsEquipped)
{
    public ItemThumbnailContentModel(Item item, bool isEquipped)
        : this(item.KnownItemMaster.Type, item.KnownItemMaster.ImageId, item.IsCursed, isEquipped)
    {
    }

    public bool IsUnidentified { get; init; }
}
