namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Makes the models of the windows in which a dungeon is chosen.</summary>
public static class DungeonListDialogModels
{
    extension(DialogModelFactory factory)
    {
        public DungeonSelectionDialogModel CreateDungeonSelection() => new(factory.Game.DungeonModel, factory.Game.ItemModel);

        public DungeonDetailDialogModel CreateDungeonDetail(DungeonMaster dungeonMaster) =>
            new(factory.Game.DungeonModel, dungeonMaster, factory.Game.ItemModel);

        public RankingSelectionDialogModel CreateRankingSelection() => new(factory.Game.DungeonModel, factory.Game.ItemModel);
    }
}
