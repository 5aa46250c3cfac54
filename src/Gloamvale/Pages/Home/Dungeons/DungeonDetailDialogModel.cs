namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A dungeon, and how the player has fared in it.</summary>
public sealed class DungeonDetailDialogModel(DungeonModel dungeonModel, DungeonMaster master, ItemModel itemModel)
{
    public int DungeonClearCount { get; } = dungeonModel.GetAchievedCount(master.Id);

    public int DungeonTotalPlayCount { get; } = dungeonModel.GetTotalPlayCount(master.Id);

    public IReadOnlyDictionary<DungeonAchievementType, bool>? DungeonAchievement => master.Achievement;

    public DungeonAchievementReport AchievementReport { get; } = new(dungeonModel, master, itemModel);

    public string DungeonName => master.DungeonName;

    public DungeonType DungeonType => master.DungeonType;

    public string DungeonDescription => master.Description;

    public int DungeonFloorCount => master.FloorCount;

    public bool CanBringItem => master.CanBringItem;

    /// <summary>Whether clears and runs are worth counting: each floor of a puzzle is a run of its own.</summary>
    public bool DungeonRecordGroupEnabled => !master.IsPuzzle;

    public SealType? Sealed => AchievementReport.Sealed;
}
