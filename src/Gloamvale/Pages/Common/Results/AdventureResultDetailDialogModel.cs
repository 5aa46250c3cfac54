namespace Pelvane.Gloamvale;

/// <inheritdoc/>
public sealed class AdventureResultDetailDialogModel(
    MasterRepository masters, AdventureResult result, DungeonModel dungeonModel, bool protectButtonEnabled)
    : AdventureResultDetailDialogModelBase(masters, result, dungeonModel)
{
    /// <summary>Whether the player may keep the result.</summary>
    public bool ProtectButtonEnabled => protectButtonEnabled;
}
