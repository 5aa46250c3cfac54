namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>One message with its colours. The same words may come again, so each is a thing of its own.</summary>
public sealed class DungeonMessageHistoryContentModel(string message)
{
    public string Message => message;
}
