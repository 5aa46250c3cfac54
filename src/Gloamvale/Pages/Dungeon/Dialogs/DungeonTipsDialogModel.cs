namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>A page of advice.</summary>
public sealed record DungeonTipsDialogModel(TipsMaster TipsMaster);
