namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Something that a lost run may still bring home. Only what is worn has a chance among weapons and shields.</summary>
public sealed record DungeonItemRetrievalContentModel(Item Item) : ItemContentModel(
    new ItemThumbnailContentModel(Item, Item.KnownItemMaster.Type is ItemCategoryType.Weapon or ItemCategoryType.Shield),
    Item.GetDisplayNameWithColor());
