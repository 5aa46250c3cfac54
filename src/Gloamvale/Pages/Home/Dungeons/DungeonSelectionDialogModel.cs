namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The dungeons that the player may enter.</summary>
public sealed class DungeonSelectionDialogModel(DungeonModel dungeonModel, ItemModel itemModel)
{
    public DungeonSelectionContentModel[] ContentModels { get; } =
    [
        .. dungeonModel.DungeonItems
            .Where(static master => master.IsUnlocked)
            .OrderBy(static master => master.Order)
            .Select(master => new DungeonSelectionContentModel(dungeonModel, master, itemModel)),
    ];
}
