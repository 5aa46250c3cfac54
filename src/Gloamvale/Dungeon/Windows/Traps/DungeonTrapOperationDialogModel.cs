using InGame;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>The trap under the player's feet.</summary>
public sealed record DungeonTrapOperationDialogModel(Trap Trap);
