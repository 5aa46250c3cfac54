namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>What has happened, in the given order.</summary>
/// <param name="messages">Each message as its lines.</param>
public sealed class DungeonMessageHistoryDialogModel(IEnumerable<string[]> messages)
{
    public DungeonMessageHistoryContentModel[] ContentModels { get; } =
        [.. messages.Select(static lines => new DungeonMessageHistoryContentModel(string.Join('\n', lines)))];
}
