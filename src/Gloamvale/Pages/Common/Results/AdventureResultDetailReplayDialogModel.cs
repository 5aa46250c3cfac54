namespace Pelvane.Gloamvale;

/// <summary>The result that ends a replay.</summary>
public sealed class AdventureResultDetailReplayDialogModel(MasterRepository masters, AdventureResult result, DungeonModel dungeonModel)
    : AdventureResultDetailDialogModelBase(masters, result, dungeonModel);
