namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The dungeons that have a ranking.</summary>
public sealed class RankingSelectionDialogModel(DungeonModel dungeonModel, ItemModel itemModel)
{
    public DungeonSelectionContentModel[] ContentModels { get; } =
    [
        .. dungeonModel.DungeonItems
            .IntersectBy(dungeonModel.RankingStorage.Ranking.Keys, static master => master.Id)
            .OrderBy(static master => master.Order)
            .Select(master => new DungeonSelectionContentModel(dungeonModel, master, itemModel)),
    ];
}
