namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Makes the models of the last windows before a run.</summary>
public static class DepartureDialogModels
{
    extension(DialogModelFactory factory)
    {
        public DungeonConfirmationDialogModel CreateDungeonConfirmation(int dungeonMasterId, int characterMasterId) =>
            new(dungeonMasterId, characterMasterId, factory.Game.Masters, factory.Game.ItemModel, factory.Game.DungeonModel);

        public DungeonCheckpointDialogModel CreateDungeonCheckpoint(int dungeonMasterId, Checkpoint checkpoint) =>
            new(factory.Game.Masters, dungeonMasterId, checkpoint);

        public PuzzleFloorSelectionDialogModel CreatePuzzleFloorSelection(int dungeonMasterId) =>
            new(dungeonMasterId, factory.Game.DungeonModel, factory.Game.ItemModel);
    }
}
