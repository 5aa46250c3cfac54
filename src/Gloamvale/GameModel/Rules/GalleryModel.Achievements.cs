using GeneratedCommon;
using GeneratedCommon.Repository;

namespace Pelvane.Gloamvale;

public sealed partial class GalleryModel
{
    /// <summary>An entry for a monster; null when the collection has no place for it.</summary>
    public GalleryAchievementEnemy? CreateGalleryAchievementEnemy(int enemyMasterId, int killedCount, int crystalDroppedCount, bool isTamed) =>
        FindGalleryMasterEnemy(enemyMasterId) is { } entry ? CreateGalleryAchievementEnemy(entry.Id, enemyMasterId, killedCount, crystalDroppedCount, isTamed) : null;

    public GalleryAchievementEnemy CreateGalleryAchievementEnemy(int galleryMasterId, int enemyMasterId, int killedCount, int crystalDroppedCount, bool isTamed) =>
        new GalleryAchievementEnemy(galleryMasterId, enemyMasterId, killedCount, crystalDroppedCount, isTamed).With(Masters);

    /// <summary>An entry for an item; null when the collection has no place for it.</summary>
    public GalleryAchievementItem? CreateGalleryAchievementItem(int itemMasterId, bool isAcquired) =>
        GetGalleryMaster(itemMasterId) is { } entry ? CreateGalleryAchievementItem(entry.Id, itemMasterId, isAcquired) : null;

    /// <summary>An entry for the first item of a place in the collection.</summary>
    public GalleryAchievementItem CreateGalleryAchievementItem(GalleryMaster galleryMaster, bool isAcquired) => CreateGalleryAchievementItem(
        galleryMaster.Id,
        galleryMaster is GalleryMasterItem item ? item.ItemMasterId : ((GalleryMasterEquipment)galleryMaster).ItemMasterId,
        isAcquired);

    public GalleryAchievementItem CreateGalleryAchievementItem(int galleryMasterId, int itemMasterId, bool isAcquired) =>
        new GalleryAchievementItem(galleryMasterId, itemMasterId, isAcquired).With(Masters);

    /// <summary>Acquired entries for those of the items that have a place in the collection.</summary>
    public IEnumerable<GalleryAchievementItem> CreateGalleryAchievementItems(IEnumerable<int> itemMasterIds) =>
        itemMasterIds.Select(id => CreateGalleryAchievementItem(id, isAcquired: true)).OfType<GalleryAchievementItem>();

    /// <summary>Merges new achievements into those that are there, and gives the differences.</summary>
    /// <remarks>The present ones change at once, so apply the differences in any case.</remarks>
    public SyncDifferenceItem[] GetGalleryAchievementSyncDifferenceItems(IEnumerable<GalleryAchievement> achievements)
    {
        var differences = new List<SyncDifferenceItem>();
        var added = new Dictionary<int, GalleryAchievement>();
        foreach (var achievement in achievements)
        {
            // Several variants of a monster share an entry, and one run may meet them all.
            var id = achievement.GalleryMasterId;
            if ((GalleryAchievements.GetItem(new(id)) ?? added.GetValueOrDefault(id)) is not { } present)
            {
                added.Add(id, achievement);
                differences.Add(SyncDifference.Add(nameof(GalleryAchievements), achievement));
            }
            else if (Merge(achievement, present) && !added.ContainsKey(id))
            {
                differences.Add(SyncDifference.Update(nameof(GalleryAchievements), present));
            }
        }

        return [.. differences];
    }

    /// <summary>Newly tamed monsters become favourites as long as there are few.</summary>
    public SyncDifferenceItem[] GetFavoriteMonstersSyncDifferenceItem(IEnumerable<GalleryAchievement> achievements)
    {
        var limit = Masters.GallerySettingMaster.FavoriteMaxCount;
        if (GetTamedCount() >= limit)
        {
            return [];
        }

        int[] favorites = [.. FavoriteMonsters];
        int[] picked =
        [
            .. achievements.OfType<GalleryAchievementEnemy>()
                .Where(enemy => enemy.IsTamed is true)
                .Select(enemy => enemy.GalleryMasterId)
                .Distinct()
                .Except(favorites)
                .Take(limit - favorites.Length),
        ];
        return picked.Length > 0 ? [CreateFavoriteMonstersSyncDifferenceItem([.. favorites, .. picked])] : [];
    }

    public SyncDifferenceItem CreateFavoriteMonstersSyncDifferenceItem(IEnumerable<int> galleryMasterIds) =>
        SyncDifference.Reset(nameof(Repository.FavoriteMonsters), galleryMasterIds.Select(id => new FavoriteMonster(id).With(Masters)));

    /// <summary>The differences for items that came into the player's hands.</summary>
    internal SyncDifferenceItem[] GetAcquisitionDifferences(IEnumerable<int> itemMasterIds) =>
        GetGalleryAchievementSyncDifferenceItems(CreateGalleryAchievementItems(itemMasterIds));

    /// <summary>Whether anything has changed.</summary>
    private static bool Merge(GalleryAchievement achievement, GalleryAchievement present)
    {
        switch (achievement, present)
        {
            case (GalleryAchievementEnemy enemy, GalleryAchievementEnemy presentEnemy):
                presentEnemy.KilledCount += enemy.KilledCount;
                presentEnemy.CrystalDroppedCount += enemy.CrystalDroppedCount;
                presentEnemy.IsTamed = presentEnemy.IsTamed is true || enemy.IsTamed is true;
                return true;
            case (GalleryAchievementItem { IsAcquired: true }, GalleryAchievementItem { IsAcquired: false } presentItem):
                presentItem.IsAcquired = true;
                return true;
            default:
                return false;
        }
    }
}
