namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Something that came home.</summary>
public sealed record DungeonSalvagedItemContentModel(Item Item, bool IsEquipped)
    : ItemContentModel(new ItemThumbnailContentModel(Item, IsEquipped), Item.GetDisplayNameWithColor());
