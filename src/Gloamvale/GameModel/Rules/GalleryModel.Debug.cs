/*
 * Fills, empties or untames the player's collection in one step. The public methods turn
 * achievements into differences for GalleryAchievements and hand them to Parent.Change, which
 * applies them and asks for a save. Unlocking does this once per gallery entry, so it runs inside
 * SaveOnce and leaves the save to the end.
 */
namespace Pelvane.Gloamvale;

/// <content>What only the development menu does.</content>
public sealed partial class GalleryModel
{
    /// <summary>Fills every place of the collection, also those of things.</summary>
    public void DebugUnlockAllEnemyAchievements(bool isUnlockCrystal, bool isTamed) => Parent.SaveOnce(() =>
    {
        foreach (var entry in Masters.Gallerys)
        {
            var achievement = GalleryAchievements.GetItem(new(entry.Id)) ?? CreateFirstAchievement(entry);
            if (achievement is GalleryAchievementEnemy enemy)
            {
                // False keeps the former value, so this can tame a monster but not release it.
                enemy.IsTamed = isTamed ? true : enemy.IsTamed;
                // Adds one more on every call, not just on the first.
                enemy.CrystalDroppedCount += isUnlockCrystal && enemy.EnemyMaster is { IsDropCrystal: true } ? 1 : 0;
            }

            Parent.Change(SyncDifference.Update(nameof(GalleryAchievements), achievement));
        }
    });

    public void DebugLockAllEnemyAchievements() => Parent.Change(SyncDifference.RemoveEach(nameof(GalleryAchievements), GalleryAchievements.Items));

    public void DebugReleaseAllEnemies()
    {
        GalleryAchievementEnemy[] enemies = [.. Enemies];
        Array.ForEach(enemies, enemy => enemy.IsTamed = false);
        Parent.Change([.. enemies.Select(enemy => SyncDifference.Update<GalleryAchievement>(nameof(GalleryAchievements), enemy))]);
    }

    private GalleryAchievement CreateFirstAchievement(GalleryMaster entry) => entry is GalleryMasterEnemy enemy
        ? CreateGalleryAchievementEnemy(entry.Id, enemy.EnemyMasterId, killedCount: 1, crystalDroppedCount: 0, isTamed: false)
        : CreateGalleryAchievementItem(entry, isAcquired: true);
}
