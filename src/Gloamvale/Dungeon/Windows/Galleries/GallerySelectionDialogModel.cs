using InGame;
using PvCommon.Common;
using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

/// <summary>A part of the collection. During a run, what the player has met in it counts too.</summary>
public sealed class GallerySelectionDialogModel
{
    public GallerySelectionDialogModel(
        GalleryMasterType type, DungeonAchievementRecorder? dungeonAchievementRecorder, GalleryModel galleryModel, MasterRepository masters)
    {
        GalleryType = type;
        ContentModels = CreateContentModels(masters, galleryModel, dungeonAchievementRecorder, type);
        Count = new Fraction<int>(ContentModels.Count(static cell => cell.IsUnlocked), ContentModels.Length);
        if (type == GalleryMasterType.Enemy)
        {
            var droppers = ContentModels.Cast<EnemyGallerySelectionContentModel>().Where(static cell => cell.IsDropCrystal).ToArray();
            CrystalCount = new Fraction<int>(droppers.Count(static cell => cell.IsAcquiredCrystal), droppers.Length);
        }
    }

    public GalleryMasterType GalleryType { get; }

    public GallerySelectionContentModelBase[] ContentModels { get; }

    /// <summary>The entries that the player has met, of all.</summary>
    public Fraction<int> Count { get; }

    /// <summary>The crystals that the player has found, of all. Only monsters have them.</summary>
    public Fraction<int>? CrystalCount { get; }

    /// <summary>How complete a part is: every entry counts once, and so does every monster's crystal.</summary>
    public static Fraction<int> GetGalleryProgress(
        MasterRepository masters, GalleryModel galleryModel, DungeonAchievementRecorder? dungeonAchievementRecorder, GalleryMasterType type)
    {
        var cells = CreateContentModels(masters, galleryModel, dungeonAchievementRecorder, type);
        var monsters = cells.OfType<EnemyGallerySelectionContentModel>().ToArray();
        return new Fraction<int>(
            cells.Count(static cell => cell.IsUnlocked) + monsters.Count(static cell => cell.IsAcquiredCrystal),
            cells.Length + monsters.Count(static cell => cell.IsDropCrystal));
    }

    /// <summary>What this run has taught of a monster; nothing outside a run.</summary>
    public static GalleryAchievementEnemy GetAchievementEnemyFromRecorder(
        GalleryModel galleryModel, DungeonAchievementRecorder? dungeonAchievementRecorder, GalleryMasterEnemy galleryMaster) =>
        dungeonAchievementRecorder?.GetEnemyAchievement(galleryMaster)
        ?? galleryModel.CreateGalleryAchievementEnemy(galleryMaster.Id, galleryMaster.EnemyMasterId, 0, 0, isTamed: false);

    /// <summary>Whether the player has had a thing in his hands in this run.</summary>
    public static GalleryAchievementItem GetAchievementItemFromRecorder(
        GalleryModel galleryModel, DungeonAchievementRecorder? dungeonAchievementRecorder, GalleryMaster galleryMaster) =>
        dungeonAchievementRecorder?.GetItemAchievement(galleryMaster) ?? galleryModel.CreateGalleryAchievementItem(galleryMaster, isAcquired: false);

    /// <summary>What the player knows of a monster, this run included.</summary>
    public static GalleryAchievementEnemy GetTotalEnemyAchievement(
        GalleryModel galleryModel, DungeonAchievementRecorder? dungeonAchievementRecorder, GalleryMasterEnemy galleryMaster)
    {
        var total = GetAchievementEnemyFromRecorder(galleryModel, dungeonAchievementRecorder, galleryMaster);
        if (galleryModel.GalleryAchievements.GetItem(new(galleryMaster.Id)) is GalleryAchievementEnemy stored)
        {
            total.KilledCount += stored.KilledCount;
            total.CrystalDroppedCount += stored.CrystalDroppedCount;
            total.IsTamed = total.IsTamed is true || stored.IsTamed is true;
        }

        return total;
    }

    /// <summary>Whether the player has had a thing in his hands, this run included.</summary>
    public static GalleryAchievementItem GetTotalItemAchievement(
        GalleryModel galleryModel, DungeonAchievementRecorder? dungeonAchievementRecorder, GalleryMaster galleryMaster)
    {
        var total = GetAchievementItemFromRecorder(galleryModel, dungeonAchievementRecorder, galleryMaster);
        total.IsAcquired |= galleryModel.GalleryAchievements.GetItem(new(galleryMaster.Id)) is not null;
        return total;
    }

    private static GalleryMasterType GetGalleryType(GalleryMaster entry) => entry switch
    {
        GalleryMasterEnemy => GalleryMasterType.Enemy,
        GalleryMasterItem => GalleryMasterType.Item,
        _ => GalleryMasterType.Equipment,
    };

    private static GallerySelectionContentModelBase[] CreateContentModels(
        MasterRepository masters, GalleryModel galleryModel, DungeonAchievementRecorder? recorder, GalleryMasterType type) =>
    [
        .. masters.Gallerys.Where(entry => GetGalleryType(entry) == type)
            .OrderBy(static entry => entry.Order)
            .Select((entry, index) => CreateContentModel(entry, recorder, galleryModel) with { Index = index }),
    ];

    private static GallerySelectionContentModelBase CreateContentModel(
        GalleryMaster entry, DungeonAchievementRecorder? recorder, GalleryModel galleryModel) => entry is GalleryMasterEnemy enemy
        ? new EnemyGallerySelectionContentModel(entry, GetTotalEnemyAchievement(galleryModel, recorder, enemy))
        : new ItemGallerySelectionContentModel(entry, GetTotalItemAchievement(galleryModel, recorder, entry));
}
