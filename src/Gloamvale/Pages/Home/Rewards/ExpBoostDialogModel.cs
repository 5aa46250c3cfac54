namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>The offer of more experience in the next run.</summary>
public sealed class ExpBoostDialogModel;
