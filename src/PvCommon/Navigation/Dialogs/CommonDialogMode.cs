namespace TaskNavigation.Navigatables.Dialogs;

public enum CommonDialogMode
{
    /// <summary>One button that closes the dialog.</summary>
    Ok = 0,

    /// <summary>A negative and a positive answer.</summary>
    OkCancel = 1,
}
