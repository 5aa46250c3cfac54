namespace Pelvane.Gloamvale;

/// <summary>A thing or a piece of equipment.</summary>
public sealed record ItemGallerySelectionContentModel(GalleryMaster GalleryMaster, GalleryAchievementItem ItemAchievement)
    : GallerySelectionContentModelBase(ItemAchievement.IsAcquired, GalleryMaster)
{
    public ItemMaster ItemMaster => ItemAchievement.ItemMaster!;
}
