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
        ContentModels =
        [
            .. from entry in masters.Gallerys
               where GetGalleryType(entry) == type
               orderby entry.Order
               select CreateContentModel(entry, dungeonAchievementRecorder, galleryModel),
        ];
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

    /// <summary>What the player knows of a monster, this run included.</summary>
    public static GalleryAchievementEnemy GetTotalEnemyAchievement(
        GalleryModel galleryModel, DungeonAchievementRecorder? dungeonAchievementRecorder, GalleryMasterEnemy galleryMaster)
    {
        var total = dungeonAchievementRecorder?.GetEnemyAchievement(galleryMaster)
            ?? galleryModel.CreateGalleryAchievementEnemy(galleryMaster.Id, galleryMaster.EnemyMasterId, 0, 0, false);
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
        var total = dungeonAchievementRecorder?.GetItemAchievement(galleryMaster)
            ?? galleryModel.CreateGalleryAchievementItem(galleryMaster, isAcquired: false);
        total.IsAcquired |= galleryModel.GalleryAchievements.GetItem(new(galleryMaster.Id)) is not null;
        return total;
    }

    private static GalleryMasterType GetGalleryType(GalleryMaster entry) => entry switch
    {
        GalleryMasterEnemy => GalleryMasterType.Enemy,
        GalleryMasterItem => GalleryMasterType.Item,
        _ => GalleryMasterType.Equipment,
    };

    private static GallerySelectionContentModelBase CreateContentModel(
        GalleryMaster entry, DungeonAchievementRecorder? recorder, GalleryModel galleryModel) => entry is GalleryMasterEnemy enemy
        ? new EnemyGallerySelectionContentModel(entry, GetTotalEnemyAchievement(galleryModel, recorder, enemy))
        : new ItemGallerySelectionContentModel(entry, GetTotalItemAchievement(galleryModel, recorder, entry));
}
