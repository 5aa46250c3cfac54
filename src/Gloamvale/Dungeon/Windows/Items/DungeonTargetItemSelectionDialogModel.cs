using InGame;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Items of which the player chooses one.</summary>
/// <param name="mode">For what.</param>
/// <param name="items">The items.</param>
/// <param name="isEquipped">Whether the player uses an item; nobody needs to know unless it is given.</param>
public sealed class DungeonTargetItemSelectionDialogModel(
    DungeonItemOperationMode mode, IEnumerable<DungeonItem> items, Func<DungeonItem, bool>? isEquipped = null)
{
    public DungeonItemOperationMode Mode => mode;

    public DungeonItemSelectionContentModel[] ContentModels { get; } =
        [.. items.Select(item => new DungeonItemSelectionContentModel(item, isEquipped?.Invoke(item) is true))];
}
