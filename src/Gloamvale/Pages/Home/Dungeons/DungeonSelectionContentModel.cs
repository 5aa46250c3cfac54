namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A dungeon in a list.</summary>
public sealed class DungeonSelectionContentModel(DungeonModel dungeonModel, DungeonMaster master, ItemModel itemModel)
{
    public DungeonMaster Master { get; } = master;

    public DungeonAchievementReport AchievementReport { get; } = new(dungeonModel, master, itemModel);

    public int DungeonMasterId => Master.Id;

    public string DungeonName => Master.DungeonName;

    public bool IsNew => Master.IsNew;

    public DungeonType DungeonType => Master.DungeonType;
}
