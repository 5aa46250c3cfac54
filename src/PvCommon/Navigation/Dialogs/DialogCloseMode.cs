namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>What the cancellation of a token does to a dialog.</summary>
public enum DialogCloseMode
{
    /// <summary>Closes it at once and cancels its show.</summary>
    Immediate = 0,

    /// <summary>Closes it like a player would.</summary>
    Easing = 1,
}
