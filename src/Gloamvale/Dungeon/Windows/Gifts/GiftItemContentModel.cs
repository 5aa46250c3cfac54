namespace Pelvane.Gloamvale.Pages;

/// <summary>A part of a gift.</summary>
public sealed record GiftItemContentModel(RewardItem Item) : ItemContentModel(
    new ItemThumbnailContentModel(Item.ItemMaster!.Type, Item.ItemMaster.ImageId, IsCursed: false, IsEquipped: false),
    Item.GetDisplayName());
