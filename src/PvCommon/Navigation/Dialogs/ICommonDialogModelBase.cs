using Quarn;

namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>What a common dialog shows.</summary>
public interface ICommonDialogModelBase
{
    string? Title { get; }

    string? Description { get; }

    CommonDialogMode Mode { get; }

    /// <summary>Of the description.</summary>
    Alignment Alignment { get; }

    /// <summary>Null where the dialog's own label stays.</summary>
    string? GetLabel(int index);
}
