namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>What a lost run may still bring home.</summary>
public sealed class DungeonItemRetrievalDialogModel(Item[] items)
{
    public DungeonItemRetrievalContentModel[] Items { get; } = Array.ConvertAll(items, static item => new DungeonItemRetrievalContentModel(item));
}
