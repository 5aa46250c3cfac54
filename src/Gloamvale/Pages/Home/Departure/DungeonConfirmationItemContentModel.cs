namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Something that the player is about to take along.</summary>
public sealed record DungeonConfirmationItemContentModel(Item Item, bool IsEquiped);
