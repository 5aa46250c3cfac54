/*
 * Creates its texts and three buttons once, then fills them anew whenever the data context
 * changes. The model's mode decides which buttons show: Ok gives the closing one, any other mode
 * the pair for no and yes. Derived classes can change labels and title through the virtual
 * members.
 */
using GeneratedCommon.Common;
using PvCommon.UI.Controls;
using PvCommon.UI.Frames;
using Quarn;

namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>
/// Shows a message or asks for yes or no; only the positive button answers with true. It also stands in for dialogs that
/// have no template of their own.
/// </summary>
public class CommonDialog : ResultDialogBase<bool>
{
    private readonly Text _titleText;
    private readonly Text _descriptionText;

    /// <param name="frame">Gets the dialog's texts and buttons.</param>
    /// <param name="createButton">Makes the view of each button.</param>
    public CommonDialog(DialogFrame frame, Func<CommonView> createButton)
    {
        _titleText = frame.Title;
        _descriptionText = frame.AddText();
        _descriptionText.FontSize = 32;
        NegativeButton = frame.AddButton("Negative", createButton());
        PositiveButton = frame.AddButton("Positive", createButton(), isPrimary: true);
        CloseButton = frame.AddButton("Close", createButton());
    }

    protected CommonView NegativeButton { get; }

    protected CommonView PositiveButton { get; }

    protected CommonView CloseButton { get; }

    protected virtual string CloseButtonText => "閉じる";

    protected virtual string NegativeButtonText => "いいえ";

    protected virtual string PositiveButtonText => "はい";

    protected virtual string FormatButtonText(string text) => text;

    protected virtual string FormatTitleText(string text) => text;

    protected override void OnDataContextChanged()
    {
        base.OnDataContextChanged();
        if (DataContext is null)
        {
            return;
        }

        // Any other object is shown as a notice with its type name as title, so a context of 42
        // gives "Int32" and "42".
        var model = DataContext as CommonDialogModel
            ?? new CommonDialogModel(DataContext.GetType().Name, DataContext.ToString(), CommonDialogMode.Ok);
        var isQuestion = model.Mode != CommonDialogMode.Ok;
        // Label 0 goes to the closing or the negative button, depending on the mode, and label 1
        // to the positive; a null label falls back to the default text.
        Show(CloseButton, !isQuestion, model.GetLabel(0) ?? CloseButtonText, Close);
        Show(NegativeButton, isQuestion, model.GetLabel(0) ?? NegativeButtonText, () => Close(false));
        Show(PositiveButton, isQuestion, model.GetLabel(1) ?? PositiveButtonText, () => Close(true));
        FirstSelected = (isQuestion ? PositiveButton : CloseButton).Object.GetComponent<Selectable>();

        _descriptionText.Content = model.Description ?? "";
        _descriptionText.Alignment = model.Alignment;
        _titleText.Content = FormatTitleText(model.Title ?? "");
        // An empty title hides its object; a later context with a title shows it again.
        _titleText.Object.ActiveSelf = _titleText.Content.Length > 0;
    }

    private void Show(CommonView button, bool isShown, string label, Action answer)
    {
        button.IsVisible = isShown;
        if (isShown)
        {
            button.Object.GetComponentInChildren<Text>(includeInactive: true)?.Content = FormatButtonText(label);
            // Ties the click to the current context, because the button outlives it and would
            // otherwise gather one answer per context.
            button.Click.Subscribe(_ => answer()).AddTo(DataContextDisposables);
        }
    }
}
