namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>What the player has chosen in the menu of a run.</summary>
public sealed record DungeonMenuDialogResult(DungeonMenuType Type);
