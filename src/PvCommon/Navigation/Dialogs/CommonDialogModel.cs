using Quarn;

namespace TaskNavigation.Navigatables.Dialogs;

/// <inheritdoc/>
public class CommonDialogModel(
    string? title, string? description, CommonDialogMode mode, IEnumerable<string>? buttonLabels = null, Alignment alignment = default)
    : CommonDialogModelBase(title, description, mode, buttonLabels, alignment)
{
    /// <summary>The answer that gives something up for good, if either does.</summary>
    public bool? CostlyAnswer { get; init; }

    /// <summary>Whether it tells that something can't be done.</summary>
    public bool IsRefusal { get; init; }
}
