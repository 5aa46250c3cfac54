using InGame;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>An item of the bag.</summary>
/// <param name="Item">The item.</param>
/// <param name="IsEquipped">Whether the player uses it.</param>
/// <param name="IsSelected">Whether the row draws the eye.</param>
public sealed record DungeonItemSelectionContentModel(DungeonItem Item, bool IsEquipped, bool IsSelected = false);
