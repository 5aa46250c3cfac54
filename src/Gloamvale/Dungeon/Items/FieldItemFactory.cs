/*
 * Makes the models of floor items, either not yet discovered or already found, with sight
 * depending on blindness and the checked mark set.
 */
namespace InGame;

public static class FieldItemFactory
{
    public static FieldItemContentModel Create(DungeonItem item, Loc loc) => new(item, loc);

    /// <summary>Lays down an item before the player's eyes.</summary>
    public static FieldItemContentModel CreateWithDiscovered(DungeonItem item, Loc loc, bool isPlayerBlind, bool isChecked)
    {
        var fieldItem = Create(item, loc);
        fieldItem.OnDiscovered(isPlayerBlind);
        fieldItem.IsChecked = isChecked;
        return fieldItem;
    }
}
