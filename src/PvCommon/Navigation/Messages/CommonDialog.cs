using PvCommon.UI.Controls;
using PvCommon.UI.Frames;
using Quarn;

namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>The dialog of every plain message. It also stands in for dialogs that have no template of their own.</summary>
/// <inheritdoc cref="CommonDialogBase(DialogFrame, Func{CommonView})"/>
public class CommonDialog(DialogFrame frame, Func<CommonView> createButton) : CommonDialogBase(frame, createButton)
{
    public static CommonDialogModel CreateCommonDialogModel(
        string? title, string? description, CommonDialogMode mode, IEnumerable<string>? buttonLabels = null, Alignment alignment = default) =>
        new(title, description, mode, buttonLabels, alignment);

    protected override void OnDataContextChanged()
    {
        base.OnDataContextChanged();
        OnDataContextChangedInternal(DataContext as CommonDialogModel);
    }
}
