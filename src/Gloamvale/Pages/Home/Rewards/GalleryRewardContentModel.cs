namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A part of a reward.</summary>
public sealed record GalleryRewardContentModel(RewardItem Item) : ItemContentModel(
    new ItemThumbnailContentModel(Item.ItemMaster!.Type, Item.ItemMaster.ImageId, IsCursed: false, IsEquipped: false),
    Item.GetDisplayName());
