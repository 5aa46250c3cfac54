using GeneratedCommon.Common;
using PvCommon.UI.Controls;
using PvCommon.UI.Frames;
using Quarn;

namespace TaskNavigation.Navigatables.Dialogs;

/// <summary>Shows a message or asks for yes or no; only the positive button answers with true.</summary>
public abstract class CommonDialogBase : ResultDialogBase<bool>
{
    private readonly DialogFrame _frame;
    private readonly Text _descriptionText;
    private readonly Dictionary<CommonView, Text?> _labels;

    /// <param name="frame">Gets the dialog's texts and buttons.</param>
    /// <param name="createButton">Makes the view of each button.</param>
    protected CommonDialogBase(DialogFrame frame, Func<CommonView> createButton)
    {
        _frame = frame;

        // The text takes only the width that it needs, so a short message stands in the middle however its lines are aligned.
        var middle = frame.Body.AddChild("Message", new RectTransform(), new HorizontalLayoutGroup { ChildAlignment = Alignment.MiddleCenter }).Object;
        _descriptionText = middle.AddChild("Text", new RectTransform(), new Text { FontSize = 30, LineSpacing = 1.1f, AvoidsStubs = true });
        var buttons = frame.AddButtonRow();
        NegativeButton = buttons.Add("", createButton());
        PositiveButton = buttons.Add("", createButton(), ButtonLook.Golden);
        CloseButton = buttons.Add("", createButton(), ButtonLook.Golden);
        _labels = ((CommonView[])[NegativeButton, PositiveButton, CloseButton])
            .ToDictionary(static button => button, static button => button.Object.GetComponentInChildren<Text>());
    }

    protected CommonView NegativeButton { get; }

    protected CommonView PositiveButton { get; }

    protected CommonView CloseButton { get; }

    protected virtual string CloseButtonText => "閉じる";

    protected virtual string NegativeButtonText => "いいえ";

    protected virtual string PositiveButtonText => "はい";

    protected virtual string FormatButtonText(string text) => text;

    protected virtual string FormatTitleText(string text) => text;

    /// <summary>Lays the dialog out. Without a model it names its data context, with a button that closes it.</summary>
    protected void OnDataContextChangedInternal(ICommonDialogModelBase? data)
    {
        var isQuestion = data is { Mode: not CommonDialogMode.Ok };
        Show(CloseButton, !isQuestion, data?.GetLabel(0) ?? CloseButtonText, Close);
        Show(NegativeButton, isQuestion, data?.GetLabel(0) ?? NegativeButtonText, () => Close(false));
        Show(PositiveButton, isQuestion, data?.GetLabel(1) ?? PositiveButtonText, () => Close(true));

        if (DataContext is not null)
        {
            var (title, description) = data is null ? (DataContext.GetType().Name, DataContext.ToString()) : (data.Title, data.Description);
            _descriptionText.Content = description ?? "";
            _descriptionText.Alignment = data?.Alignment ?? default;
            _frame.Title = FormatTitleText(title ?? "");
        }
    }

    private void Show(CommonView button, bool isShown, string label, Action answer)
    {
        button.IsVisible = isShown;
        if (isShown)
        {
            _labels[button]?.Content = FormatButtonText(label);
            button.Click.Subscribe(_ => answer()).AddTo(DataContextDisposables);
        }
    }
}
