namespace Pelvane.Gloamvale.Pages.Home;

/// <param name="Sealed">What the player has done without.</param>
public sealed record SealedDetailDialogModel(SealType Sealed);
