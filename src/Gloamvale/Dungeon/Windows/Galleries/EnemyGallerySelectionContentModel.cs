namespace Pelvane.Gloamvale;

/// <summary>A kind of monster.</summary>
public sealed record EnemyGallerySelectionContentModel(GalleryMaster GalleryMaster, GalleryAchievementEnemy EnemyAchievement)
    : GallerySelectionContentModelBase(EnemyAchievement.KilledCount > 0, GalleryMaster)
{
    public EnemyMaster EnemyMaster => EnemyAchievement.EnemyMaster!;

    public bool IsDropCrystal => EnemyMaster.IsDropCrystal;

    public bool IsAcquiredCrystal => EnemyAchievement.CrystalDroppedCount > 0;

    public bool IsTamed => EnemyAchievement.IsTamed is true;
}
