using InGame;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>A monster crystal of the player.</summary>
public sealed record DungeonCrystalSelectionContentModel(DungeonItem Item) : DungeonItemSelectionContentModelBase(Item);
