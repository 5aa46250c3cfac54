using InGame;

namespace Pelvane.Gloamvale.UI;

/// <summary>Shows of an item in a run only what the player knows of it.</summary>
public static class DungeonItemPictures
{
    /// <summary>A curse stays hidden as long as the item is unknown.</summary>
    public static ItemThumbnailContentModel ToThumbnail(this DungeonItem item, bool isEquipped) =>
        new(item.Type, item.ImageId, item.IsCursed && !item.IsUnidentified, isEquipped) { IsUnidentified = item.IsUnidentified };
}
