namespace Pelvane.Gloamvale;

public sealed class EnemyGalleryDetailDialogModel(int index, IReadOnlyList<EnemyGallerySelectionContentModel> contentModels)
    : GalleryPager<EnemyGallerySelectionContentModel>(index, contentModels)
{
    public GalleryAchievementEnemy EnemyAchievement => Content.EnemyAchievement;
}
