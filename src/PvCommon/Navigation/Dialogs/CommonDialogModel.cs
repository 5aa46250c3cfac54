using Quarn;

namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>A message, or a question that is answered with yes or no.</summary>
public class CommonDialogModel(
    string? title, string? description, CommonDialogMode mode, IEnumerable<string>? buttonLabels = null, Alignment alignment = default)
{
    private readonly string[]? _buttonLabels = buttonLabels?.ToArray();

    public string? Title { get; protected set; } = title;

    public string? Description { get; protected set; } = description;

    public CommonDialogMode Mode { get; protected set; } = mode;

    /// <summary>Of the description.</summary>
    public Alignment Alignment { get; protected set; } = alignment;

    /// <summary>Null where the dialog's own label stays.</summary>
    public string? GetLabel(int index) => _buttonLabels?.ElementAtOrDefault(index);
}
