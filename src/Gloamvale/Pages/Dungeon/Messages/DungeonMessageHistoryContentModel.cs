namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>One message with its colours.</summary>
public sealed record DungeonMessageHistoryContentModel(string Message);
