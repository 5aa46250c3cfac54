namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The floor and the level count only when the player goes forward.</summary>
public readonly record struct DungeonSelectionResult(SelectDungeonNavigationType NavigationType, int FloorNumber = 1, int PlayerLevel = 1);
