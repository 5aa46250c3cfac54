using InGame;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>The bag, as a replay shows it to whoever watches.</summary>
/// <param name="Player">Whose bag.</param>
/// <param name="UseItem">The item that is about to be used, if any.</param>
/// <param name="FootItem">What lies underfoot, if anything.</param>
public sealed record DungeonItemSelectionReplayDialogModel(Player Player, DungeonItem? UseItem, DungeonItem? FootItem);
