/*
 * Works out from the player's achievements how full the collection and the ranch are, and hands
 * out the gifts earned that way. The counts aren't stored but taken from GalleryAchievements on
 * each call. GetGalleryRewards compares them with the reward tables and leaves out the ids in
 * OpenedGalleryGiftIds, to which OpenGalleryReward adds. Changes go through Parent.Change, and the
 * tables have to be loaded before a method reads Masters.
 */
using GeneratedCommon;
using GeneratedCommon.Repository;
using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

/// <summary>The collection of monsters and things, the ranch, and the gifts for both.</summary>
public sealed partial class GalleryModel : ChildModelBase
{
    public INotifyItemChangedInventory<GalleryAchievement> GalleryAchievements => Repository.GalleryAchievements;

    /// <summary>Gallery ids, in the player's order.</summary>
    public IEnumerable<int> FavoriteMonsters => Repository.FavoriteMonsters.Items.Select(monster => monster.GalleryMasterId);

    public IEnumerable<int> OpenedGalleryGiftIds => Repository.OpenedGalleryGiftIds.Items.Select(id => id.Value);

    private IEnumerable<GalleryAchievementEnemy> Enemies => GalleryAchievements.Items.OfType<GalleryAchievementEnemy>();

    /// <summary>The monsters of the gallery that leave a crystal of their own.</summary>
    public static IEnumerable<EnemyMaster> GetCrystalDroppers(MasterRepository masters) =>
        masters.Gallerys.OfType<GalleryMasterEnemy>().Select(entry => masters.GetEnemy(entry.EnemyMasterId)).OfType<EnemyMaster>().Where(enemy => enemy.IsDropCrystal);

    /// <summary>The monsters of the ranch. Bosses are never among them.</summary>
    public IEnumerable<GalleryAchievementEnemy> GetAllTamedEnemies() =>
        Enemies.Where(enemy => enemy is { IsTamed: true, EnemyMaster.IsBoss: false });

    public int GetTamedCount() => GetAllTamedEnemies().Count();

    /// <summary>
    /// EnemyMaster can't be null here, because the pattern in GetAllTamedEnemies lets through only
    /// monsters that have one.
    /// </summary>
    public IEnumerable<GalleryMasterEnemy> GetTameEnemies(EnemyType type) =>
        GetAllTamedEnemies().Where(enemy => enemy.EnemyMaster!.Type == type).Select(enemy => enemy.GalleryMaster).OfType<GalleryMasterEnemy>();

    public GalleryMasterEnemy? FindGalleryMasterEnemy(int enemyMasterId) =>
        Masters.Gallerys.OfType<GalleryMasterEnemy>().FirstOrDefault(entry => entry.EnemyMasterIds.Contains(enemyMasterId));

    /// <summary>
    /// An entry can list several enemy ids, so a tamed entry answers for each id on its list.
    /// Unlike GetAllTamedEnemies, this doesn't leave out bosses.
    /// </summary>
    public bool IsTamedEnemy(int enemyMasterId) =>
        Enemies.Any(enemy => enemy.IsTamed is true && enemy.GalleryMaster is GalleryMasterEnemy entry && entry.EnemyMasterIds.Contains(enemyMasterId));

    /// <summary>
    /// Equipment entries are searched only if no item entry lists the id. The result is null if
    /// neither kind does.
    /// </summary>
    public GalleryMaster? GetGalleryMaster(int itemMasterId) =>
        Masters.Gallerys.OfType<GalleryMasterItem>().FirstOrDefault(entry => entry.ItemMasterIds.Contains(itemMasterId))
        ?? (GalleryMaster?)Masters.Gallerys.OfType<GalleryMasterEquipment>().FirstOrDefault(entry => entry.ItemMasterIds.Contains(itemMasterId));

    /// <summary>How many places the collection has. A monster that drops a crystal takes up two.</summary>
    public int GetGalleryTotalCount() => Masters.Gallerys.Count() + GetCrystalDroppers(Masters).Count();

    /// <summary>
    /// Counts places as GetGalleryTotalCount does: three achievements, one of them a monster with
    /// five crystals, make 3 + 1 = 4. How many crystals dropped doesn't matter, only whether one
    /// did.
    /// </summary>
    public int GetGalleryCurrentCount() => GalleryAchievements.Items.Count() + Enemies.Count(enemy => enemy.CrystalDroppedCount > 0);

    /// <summary>Only monsters that drop a crystal can be tamed, and no boss.</summary>
    public int GetCanTameCount() => GetCrystalDroppers(Masters).Count(enemy => !enemy.IsBoss);

    /// <summary>The rewards that the player has earned but not received.</summary>
    public IEnumerable<GalleryReward> GetGalleryRewards()
    {
        var settings = Masters.GallerySettingMaster;
        // Nothing is counted until a caller enumerates the result, and the ranch only after the
        // gallery rewards are through.
        return GetDue(settings.GalleryRewards, GetGalleryCurrentCount).Concat(GetDue(settings.RanchRewards, GetTamedCount));

        IEnumerable<GalleryReward> GetDue(GalleryReward[]? rewards, Func<int> getCount)
        {
            // Taken once per list, so the count stays fixed during the enumeration, while the
            // opened ids are read anew for each reward that is reached.
            var count = getCount();
            foreach (var reward in rewards ?? [])
            {
                // The threshold itself is enough: a reward for 10 is due at a count of 10.
                if (reward.Count <= count && !OpenedGalleryGiftIds.Contains(reward.GiftMasterId))
                {
                    yield return reward;
                }
            }
        }
    }

    /// <summary>Enters what a run, or anything else, has brought to light.</summary>
    public void AddGalleryAchievements(IEnumerable<GalleryAchievement> achievements)
    {
        // Two methods read the achievements below, so a lazy sequence is run through just once,
        // here.
        GalleryAchievement[] all = [.. achievements];
        SyncDifferenceItem[] differences = [.. GetGalleryAchievementSyncDifferenceItems(all), .. GetFavoriteMonstersSyncDifferenceItem(all)];
        // Change saves even when it gets no differences, so a call that brings nothing new stops
        // here.
        if (differences.Length > 0)
        {
            Parent.Change(differences);
        }
    }

    public void UpdateFavoriteMonsters(IEnumerable<int> galleryMasterIds) => Parent.Change(CreateFavoriteMonstersSyncDifferenceItem(galleryMasterIds));

    /// <summary>Gives what is in a reward's gift, once.</summary>
    public void OpenGalleryReward(int giftMasterId)
    {
        if (OpenedGalleryGiftIds.Contains(giftMasterId) || Masters.GetGift(giftMasterId) is not { } gift)
        {
            return;
        }

        // An item whose ItemMaster is null counts as no headgear and goes the way of the
        // storehouse.
        var isHeadgear = gift.Items.ToLookup(item => item.ItemMaster?.Type == ItemCategoryType.Headgear);
        // Both steps inside ask for a save. SaveOnce joins them, so the mark that the gift is open
        // and its contents reach the disk in one write.
        Parent.SaveOnce(() =>
        {
            // Headgear takes no room in the storehouse. Its id in AcquiredItemIds is what makes it
            // count as owned in ItemModel.
            Parent.Change(
            [
                SyncDifference.Add(nameof(Repository.OpenedGalleryGiftIds), new Id(giftMasterId)),
                .. isHeadgear[true].Select(item => SyncDifference.Add(nameof(Repository.AcquiredItemIds), new Id(item.ItemMasterId))),
            ]);
            // AddStorehouseItems would reset the whole storehouse even for an empty list, so a
            // gift of headgear alone skips it.
            if (isHeadgear[false].Any())
            {
                Parent.ItemModel.AddStorehouseItems(isHeadgear[false]);
            }
        });
    }

    /// <summary>
    /// Takes the seconds to add, not the new total.
    /// </summary>
    public void AddTotalDungeonPlayTimeSeconds(int dungeonPlayTimeSeconds) => Parent.Change(SyncDifference.Update(
        nameof(Repository.TotalDungeonPlayTimeSeconds),
        Repository.TotalDungeonPlayTimeSeconds.Item + dungeonPlayTimeSeconds));
}
