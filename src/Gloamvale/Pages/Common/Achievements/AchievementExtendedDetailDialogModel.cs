namespace Pelvane.Gloamvale;

/// <summary>What each mark of a dungeon is for, with the one for players who own a Champion's Helm.</summary>
public sealed record AchievementExtendedDetailDialogModel(DungeonAchievementReport Report)
{
    public DungeonType DungeonType => Report.DungeonType;
}
