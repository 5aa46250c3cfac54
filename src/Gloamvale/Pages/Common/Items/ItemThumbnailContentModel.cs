using InGame;

namespace Pelvane.Gloamvale.UI;

/// <summary>What the small picture of an item tells.</summary>
public sealed record ItemThumbnailContentModel(ItemCategoryType ItemType, int ImageId, bool IsCursed, bool IsEquipped)
{
    public ItemThumbnailContentModel(Item item, bool isEquipped)
        : this(item.KnownItemMaster.Type, item.KnownItemMaster.ImageId, item.IsCursed, isEquipped)
    {
    }

    /// <summary>A curse stays hidden as long as the item is unknown.</summary>
    public ItemThumbnailContentModel(DungeonItem item, bool isEquipped)
        : this(item.Type, item.ImageId, item.IsCursed && !item.IsUnidentified, isEquipped) => IsUnidentified = item.IsUnidentified;

    public bool IsUnidentified { get; init; }
}
