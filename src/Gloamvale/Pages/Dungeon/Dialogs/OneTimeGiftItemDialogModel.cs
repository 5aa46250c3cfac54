namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>A gift that is given once.</summary>
public sealed record OneTimeGiftItemDialogModel(GiftMaster Gift);
