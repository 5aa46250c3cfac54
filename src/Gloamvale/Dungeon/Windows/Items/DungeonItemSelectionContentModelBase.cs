using InGame;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Something in the bag.</summary>
public abstract record DungeonItemSelectionContentModelBase(DungeonItem Item)
{
    public string ItemName => Item.DisplayNameWithColor;
}
