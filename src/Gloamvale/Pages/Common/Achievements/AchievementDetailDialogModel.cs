namespace Pelvane.Gloamvale;

/// <summary>What each mark of a dungeon is for.</summary>
public sealed record AchievementDetailDialogModel(
    IReadOnlyDictionary<DungeonAchievementType, bool>? DungeonAchievement, DungeonAchievementReport Report, DungeonType DungeonType);
