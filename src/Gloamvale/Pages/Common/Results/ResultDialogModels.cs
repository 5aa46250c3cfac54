/*
 * Extends DialogModelFactory with methods that create the models for achievements and results.
 * Where a model needs the master tables or the dungeon data, the method takes them from the
 * factory's Game, so callers pass only what belongs to the run. Creating a model shows nothing;
 * the caller hands it to a dialog group.
 */
using Pelvane.Gloamvale.Pages.Home;

namespace Pelvane.Gloamvale;

/// <summary>Makes the models of the windows on achievements and finished runs.</summary>
public static class ResultDialogModels
{
    extension(DialogModelFactory factory)
    {
        public AchievementAnimationDialogModel CreateAchievementAnimation(
            IReadOnlyDictionary<DungeonAchievementType, bool> prevAchievement,
            IReadOnlyDictionary<DungeonAchievementType, bool> nowAchievement,
            DungeonType dungeonType) => new(prevAchievement, nowAchievement, dungeonType);

        // The achievement may be null here, and is passed on as it is.
        public AchievementDetailDialogModel CreateAchievementDetail(
            IReadOnlyDictionary<DungeonAchievementType, bool>? achievement, DungeonAchievementReport report, DungeonType dungeonType) =>
            new(achievement, report, dungeonType);

        public AchievementExtendedDetailDialogModel CreateAchievementExtendedDetail(DungeonAchievementReport report) => new(report);

        public SealedDetailDialogModel CreateSealedDetail(SealType sealType) => new(sealType);

        // The model's constructor gives the master tables to the result itself, so the caller's
        // object is changed.
        public AdventureResultDetailDialogModel CreateAdventureResultDetail(AdventureResult result, bool protectButtonEnabled) =>
            new(factory.Game.Masters, result, factory.Game.DungeonModel, protectButtonEnabled);

        // Has no choice about the protect button, as the window for this model closes by itself
        // after three seconds.
        public AdventureResultDetailReplayDialogModel CreateAdventureResultDetailReplay(AdventureResult result) =>
            new(factory.Game.Masters, result, factory.Game.DungeonModel);

        public AdventureResultLapRecordDialogModel CreateAdventureResultLapRecord(AdventureResult adventureResult) => new(adventureResult);

        // Holds the same times as the model above, but its own type ties it to the window that
        // closes by itself.
        public AdventureResultLapRecordReplayDialogModel CreateAdventureResultLapRecordReplay(AdventureResult adventureResult) => new(adventureResult);

        /// <summary>The ranking of a dungeon, perhaps with the run that the player comes from.</summary>
        public AdventureResultSelectionDialogModel CreateAdventureResultSelection(int dungeonMasterId, AdventureResult? adventureResult) =>
            new(factory.Game.DungeonModel, dungeonMasterId, adventureResult, factory.Game.Masters);

        /// <summary>The history of all dungeons.</summary>
        public AdventureResultSelectionDialogModel CreateAdventureResultSelection() => new(factory.Game.DungeonModel, factory.Game.Masters);
    }
}
