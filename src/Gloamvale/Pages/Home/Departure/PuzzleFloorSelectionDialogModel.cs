namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The floors of a puzzle. Each one opens the next.</summary>
public sealed class PuzzleFloorSelectionDialogModel
{
    private readonly ItemModel _itemModel;

    public PuzzleFloorSelectionDialogModel(int dungeonMasterId, DungeonModel dungeonModel, ItemModel itemModel)
    {
        _itemModel = itemModel;
        var floorCount = dungeonModel.DungeonItems.First(master => master.Id == dungeonMasterId).FloorCount;
        var completed = dungeonModel.GetCompletedFloorNumber(dungeonMasterId);
        ContentModels = [.. Enumerable.Range(1, floorCount).Select(floor => new PuzzleFloorSelectionContentModel(floor, floor > completed + 1, floor <= completed))];
    }

    public PuzzleFloorSelectionContentModel[] ContentModels { get; }

    public bool ExistsBaggageItems => _itemModel.BaggageItems.Items.Any();

    /// <inheritdoc cref="ItemModel.MoveAllBaggageItems"/>
    public bool MoveAllBaggageItems() => _itemModel.MoveAllBaggageItems();
}
