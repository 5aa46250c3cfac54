namespace Pelvane.Gloamvale;

/// <summary>What a run has added to the marks of its dungeon.</summary>
/// <param name="PrevAchievement">The marks before the run.</param>
/// <param name="NowAchievement">The same ones after it.</param>
/// <param name="DungeonType">Decides what the marks are called.</param>
public sealed record AchievementAnimationDialogModel(
    IReadOnlyDictionary<DungeonAchievementType, bool> PrevAchievement,
    IReadOnlyDictionary<DungeonAchievementType, bool> NowAchievement,
    DungeonType DungeonType);
