using System.Numerics;
using InGame;

namespace Pelvane.Gloamvale.UI;

/// <summary>Puts the pictures of items on images.</summary>
public static class ItemExtensions
{
    /// <summary>Shields fill only two thirds of their pictures.</summary>
    private const float ShieldScale = 1.5f;

    public static void SetItemIcon(this Image image, ItemCategoryType itemType, int imageId)
    {
        image.SetSprite(ResourceLoader.LoadItemIconSprite(itemType, imageId));
        image.Transform.LocalScale = new Vector3(itemType == ItemCategoryType.Shield ? ShieldScale : 1);
    }

    /// <summary>An unknown item looks like any other of its category.</summary>
    public static void SetItemIcon(this Image image, ItemThumbnailContentModel thumbnail)
    {
        if (thumbnail.IsUnidentified)
        {
            image.SetSprite(ResourceLoader.LoadItemIconSprite(thumbnail.ItemType));
            image.Transform.LocalScale = Vector3.One;
        }
        else
        {
            image.SetItemIcon(thumbnail.ItemType, thumbnail.ImageId);
        }
    }

    public static void SetItemIcon(this Image image, Item item) => image.SetItemIcon(item.KnownItemMaster);

    public static void SetItemIcon(this Image image, ItemMaster itemMaster) => image.SetItemIcon(itemMaster.Type, itemMaster.ImageId);
}
