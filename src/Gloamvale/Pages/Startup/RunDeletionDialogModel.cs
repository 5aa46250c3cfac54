namespace Pelvane.Gloamvale.Pages.Startup;

/// <summary>The question whether the suspended run is to be deleted.</summary>
public sealed class RunDeletionDialogModel;
