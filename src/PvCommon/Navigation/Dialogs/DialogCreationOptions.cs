using Quarn;

namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>Where and how a dialog is shown.</summary>
public readonly struct DialogCreationOptions(
    QuarnObject? parent, bool isMainModal, bool canCloseExternally, string? dialogName = null, int patternId = 0)
{
    public static DialogCreationOptions MainModal { get; } = new(null, true, true);

    public static DialogCreationOptions MainModalWithCanNotClose { get; } = new(null, true, false);

    public static DialogCreationOptions PageModal { get; } = new(null, false, true);

    public static DialogCreationOptions PageModalWithCanNotClose { get; } = new(null, false, false);

    /// <summary>Counts more than <see cref="IsMainModal"/>.</summary>
    public QuarnObject? Parent { get; } = parent;

    /// <summary>Whether the dialog stands above the whole program instead of its page.</summary>
    public bool IsMainModal { get; } = isMainModal;

    /// <summary>Tells a dialog which of its ways to move it shall take.</summary>
    public int AnimationPatternId { get; } = patternId;

    /// <summary>Whether the back key closes the dialog.</summary>
    public bool CanCloseExternally { get; } = canCloseExternally;

    /// <summary>Without one, the dialog is called like its template.</summary>
    public string? DialogName { get; } = dialogName;
}
