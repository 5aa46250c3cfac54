using Quarn;

namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>A message, or a question that is answered with yes or no.</summary>
public abstract class CommonDialogModelBase(
    string? title, string? description, CommonDialogMode mode, IEnumerable<string>? buttonLabels = null, Alignment alignment = default)
    : ICommonDialogModelBase
{
    private readonly string[]? _buttonLabels = buttonLabels?.ToArray();

    public string? Title { get; protected set; } = title;

    public string? Description { get; protected set; } = description;

    public CommonDialogMode Mode { get; protected set; } = mode;

    public Alignment Alignment { get; protected set; } = alignment;

    public string? GetLabel(int index) => _buttonLabels?.ElementAtOrDefault(index);
}
