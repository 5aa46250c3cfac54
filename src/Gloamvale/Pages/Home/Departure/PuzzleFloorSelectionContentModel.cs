namespace Pelvane.Gloamvale.Pages.Home;

public sealed record PuzzleFloorSelectionContentModel(int FloorNumber, bool IsLocked, bool IsCompleted);
