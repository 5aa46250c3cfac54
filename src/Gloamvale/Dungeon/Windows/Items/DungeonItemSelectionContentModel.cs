using InGame;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>An item of the bag.</summary>
/// <param name="Item">The item.</param>
/// <param name="IsEquipped">Whether the player uses it.</param>
/// <param name="IsSelected">Whether the row draws the eye.</param>
public sealed record DungeonItemSelectionContentModel(DungeonItem Item, bool IsEquipped, bool IsSelected = false)
    : DungeonItemSelectionContentModelBase(Item)
{
    /// <summary>How strong a weapon or shield is, as far as the player knows; of other items, what they do.</summary>
    public string Note => Item.Type switch
    {
        ItemCategoryType.Weapon => FormatStrength(TermDefinition.Common.Attack),
        ItemCategoryType.Shield => FormatStrength(TermDefinition.Common.Defence),
        _ => Item.Desc.ToGist(),
    };

    private string FormatStrength(string name) =>
        $"{name} {Math.Max(0, Item.IsUnidentified ? Item.Strength : Item.Strength + Item.Value)}{(Item.IsUnidentified ? "±?" : "")}";
}
