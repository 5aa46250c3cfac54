namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A checkpoint that the player has reached.</summary>
public sealed class DungeonCheckpointDialogModel(MasterRepository masters, int dungeonMasterId, Checkpoint checkpoint)
{
    public string Title { get; } = masters.GetDungeon(dungeonMasterId)!.DungeonName;

    public Checkpoint Checkpoint => checkpoint;
}
