namespace Pelvane.Gloamvale;

public sealed class ItemGalleryDetailDialogModel(int index, IReadOnlyList<ItemGallerySelectionContentModel> contentModels)
    : GalleryPager<ItemGallerySelectionContentModel>(index, contentModels)
{
    public GalleryAchievementItem ItemAchievement => Content.ItemAchievement;
}
