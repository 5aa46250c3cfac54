using InGame;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>The bag, as a replay shows it to whoever watches.</summary>
/// <param name="Player">Whose bag.</param>
/// <param name="UseItem">The item that is about to be used, if any.</param>
/// <param name="FootItem">What lies underfoot, if anything.</param>
public sealed record DungeonItemSelectionReplayDialogModel(Player Player, DungeonItem? UseItem, DungeonItem? FootItem)
{
    public bool UseCrystal => UseItem?.Type == ItemCategoryType.Crystal;

    public DungeonItemSelectionContentModel[] CreateDungeonItemSelectionContentModels() =>
        [.. (UseCrystal ? Player.Crystals : Player.Items).Select(item => new DungeonItemSelectionContentModel(item, Player.IsEquipItem(item), IsSelectedItem(item)))];

    /// <summary>Beside crystals only a crystal counts, and beside items only an item.</summary>
    public DungeonItemSelectionContentModel? CreateFootContentModelOrNull() =>
        FootItem is null || (UseItem is not null && UseCrystal != (FootItem.Type == ItemCategoryType.Crystal))
            ? null
            : new DungeonItemSelectionContentModel(FootItem, IsEquipped: false, FootItem == UseItem);

    private bool IsSelectedItem(DungeonItem item) => item.Id == UseItem?.Id;
}
