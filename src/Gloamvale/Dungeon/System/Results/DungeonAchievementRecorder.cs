/*
 * Gathers what a run earns for the gallery in two dictionaries, one keyed by enemy master id and
 * one by item master id, with entries created through GalleryModel when first needed. Defeats,
 * crystals and tamings change the stored enemy entry in place. The queries merge the variants of a
 * gallery entry at reading time and leave the dictionaries as they are. For a suspended run the
 * tallies are turned into int arrays, from which FromInterruptionData fills a new recorder.
 */
using System.Diagnostics.CodeAnalysis;

namespace InGame;

/// <summary>
/// Counts what a run adds to the collection: defeats, crystals, friends and things. It is saved with the run and comes home
/// with its result. Whatever has no place in the collection isn't counted.
/// </summary>
public sealed class DungeonAchievementRecorder(GalleryModel galleryModel)
{
    /// <summary>
    /// The cap follows the packed width: 65535 fills bits 8 to 23, and one more defeat would spill
    /// into the crystals.
    /// </summary>
    private const int MaxKilledCount = 0xFFFF;
    /// <summary>
    /// A count of 128 shifted by 24 would set bit 31, which holds the tamed flag, so counting stops
    /// at 127.
    /// </summary>
    private const int MaxCrystalDroppedCount = 0x7F;

    private readonly Dictionary<int, GalleryAchievementEnemy> _enemyAchievements = [];
    private readonly Dictionary<int, GalleryAchievementItem> _itemAchievements = [];

    public static DungeonAchievementRecorder FromInterruptionData(
        GalleryModel galleryModel, int[] enemyAchievementInterruptionData, int[] itemAchievementInterruptionData)
    {
        var recorder = new DungeonAchievementRecorder(galleryModel);
        foreach (var data in enemyAchievementInterruptionData)
        {
            if (recorder.DecodeEnemyAchievement(data) is { } achievement)
            {
                // Assigning by index lets a repeated id replace the earlier entry, where Add would
                // throw.
                recorder._enemyAchievements[achievement.EnemyMasterId] = achievement;
            }
        }

        // Goes through the same check as a find during play, so repeated ids and ids without a
        // gallery entry are dropped.
        Array.ForEach(itemAchievementInterruptionData, recorder.AcquiredItem);
        return recorder;
    }

    /// <summary>From the lowest bit: 8 for the enemy's id, 16 for the defeats, 7 for the crystals, 1 for a tamed one.</summary>
    public static int EncodeEnemyAchievement(GalleryAchievementEnemy achievement) =>
        (achievement.EnemyMasterId & 0xFF)
        | (achievement.KilledCount << 8)
        | (achievement.CrystalDroppedCount << 24)
        | ((achievement.IsTamed ?? false ? 1 : 0) << 31);

    /// <summary>
    /// The masks cut off the sign bits that the arithmetic shift drags in. Enemy 5 with 3 defeats,
    /// 2 crystals and tamed is packed as 0x82000305: shifting by 24 gives a negative number of
    /// which the mask leaves 2, and the sign itself tells that it was tamed.
    /// </summary>
    public GalleryAchievementEnemy? DecodeEnemyAchievement(int data) => galleryModel.CreateGalleryAchievementEnemy(
        data & 0xFF, (data >> 8) & MaxKilledCount, (data >> 24) & MaxCrystalDroppedCount, data < 0);

    public int[] ToEnemyAchievementInterruptionData() => [.. _enemyAchievements.Values.Select(EncodeEnemyAchievement)];

    /// <summary>
    /// The ids are enough, because an item is stored here only as acquired.
    /// </summary>
    public int[] ToItemAchievementInterruptionData() => [.. _itemAchievements.Keys];

    public void IncreaseKilledCount(int enemyId)
    {
        if (GetGalleryAchievementEnemyOrDefault(enemyId) is { } achievement)
        {
            achievement.KilledCount = Math.Min(achievement.KilledCount + 1, MaxKilledCount);
        }
    }

    public void IncreaseCrystalCroppedCount(int enemyId)
    {
        if (GetGalleryAchievementEnemyOrDefault(enemyId) is { } achievement)
        {
            achievement.CrystalDroppedCount = Math.Min(achievement.CrystalDroppedCount + 1, MaxCrystalDroppedCount);
        }
    }

    public void SetTamed(int enemyId) => GetGalleryAchievementEnemyOrDefault(enemyId)?.IsTamed = true;

    /// <summary>Whether one of the enemy's variants has been tamed in this run.</summary>
    public bool IsTamed(int enemyId) =>
        galleryModel.FindGalleryMasterEnemy(enemyId) is { } entry && GetEnemyAchievements(entry).Any(IsTamed);

    public void AcquiredItem(int itemId)
    {
        // Looking first keeps Add from throwing on a second find and spares creating another
        // entry.
        if (!_itemAchievements.ContainsKey(itemId)
            && galleryModel.CreateGalleryAchievementItem(itemId, isAcquired: true) is { } achievement)
        {
            _itemAchievements.Add(itemId, achievement);
        }
    }

    public bool TryGetEnemyAchievement(int enemyMasterId, [NotNullWhen(true)] out GalleryAchievementEnemy? enemyAchievement) =>
        _enemyAchievements.TryGetValue(enemyMasterId, out enemyAchievement);

    public bool TryGetItemAchievement(int itemMasterId, [NotNullWhen(true)] out GalleryAchievementItem? itemAchievement) =>
        _itemAchievements.TryGetValue(itemMasterId, out itemAchievement);

    /// <summary>How many kinds of monsters are tamed, at home or in this run.</summary>
    public int GetTamedCount() =>
        galleryModel.GetAllTamedEnemies().Concat(_enemyAchievements.Values.Where(IsTamed)).DistinctBy(achievement => achievement.GalleryMasterId).Count();

    /// <summary>What this run has added to an entry, for the collection that opens in the dungeon.</summary>
    public GalleryAchievementEnemy GetEnemyAchievement(GalleryMasterEnemy galleryMaster) =>
        Merge(galleryMaster.Id, galleryMaster.EnemyMasterId, [.. GetEnemyAchievements(galleryMaster)]);

    /// <inheritdoc cref="GetEnemyAchievement"/>
    public GalleryAchievementItem GetItemAchievement(GalleryMaster galleryMaster) => galleryModel.CreateGalleryAchievementItem(
        galleryMaster, _itemAchievements.Values.Any(achievement => achievement.GalleryMasterId == galleryMaster.Id));

    /// <summary>One achievement for each entry of the collection.</summary>
    public GalleryAchievement[] GetGalleryAchievements() =>
    [
        .. _enemyAchievements.Values
            .GroupBy(achievement => achievement.GalleryMasterId)
            .Select(entry => Merge(entry.Key, entry.First().EnemyMasterId, [.. entry])),
        .. _itemAchievements.Values.DistinctBy(achievement => achievement.GalleryMasterId),
    ];

    private static bool IsTamed(GalleryAchievementEnemy achievement) => achievement.IsTamed ?? false;

    /// <summary>
    /// Sums the variants without the caps, since the merged entry isn't put back into the
    /// dictionary: 65535 and 10 defeats give 65545. An empty array gives zeros and untamed.
    /// </summary>
    private GalleryAchievementEnemy Merge(int galleryMasterId, int enemyMasterId, GalleryAchievementEnemy[] achievements) =>
        galleryModel.CreateGalleryAchievementEnemy(
            galleryMasterId,
            enemyMasterId,
            achievements.Sum(achievement => achievement.KilledCount),
            achievements.Sum(achievement => achievement.CrystalDroppedCount),
            Array.Exists(achievements, IsTamed));

    /// <summary>
    /// Variants that the run hasn't recorded come out of the lookup as null and are left out.
    /// </summary>
    private IEnumerable<GalleryAchievementEnemy> GetEnemyAchievements(GalleryMasterEnemy galleryMaster) =>
        galleryMaster.EnemyMasterIds.Select(id => _enemyAchievements.GetValueOrDefault(id)).CollectNotNull();

    /// <summary>
    /// Creates and stores an entry with zero counts on first use, so that the caller's change lands
    /// in the dictionary. Returns null when the gallery has no place for the enemy; the callers
    /// then change nothing.
    /// </summary>
    private GalleryAchievementEnemy? GetGalleryAchievementEnemyOrDefault(int enemyId)
    {
        if (!_enemyAchievements.TryGetValue(enemyId, out var achievement)
            && galleryModel.CreateGalleryAchievementEnemy(enemyId, 0, 0, isTamed: false) is { } created)
        {
            _enemyAchievements.Add(enemyId, achievement = created);
        }

        return achievement;
    }
}
