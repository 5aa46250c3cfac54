/*
 * Draws the development overlay, whose two texts are fed in different ways. The readings are
 * polled from DebugInfoViewModel.Text on a timer, while log messages arrive as property changes
 * and are gathered here in a queue. F2 and the button both end in OpenMenu, and after the menu the
 * model reads its switches again.
 */
using System.ComponentModel;
using GeneratedCommon.Common;
using InGame;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.Development;

/// <summary>Lies over every page: frame rate, memory, the log, and the button of the development menu, which F2 presses too.</summary>
public sealed class DebugInfoView : CommonView, IDialogUser
{
    private const int MostLogLines = 14;
    private const int LongestLogLine = 160;

    private readonly Queue<string> _logLines = [];
    private readonly Text _text;
    private readonly Text _logText;
    /// <summary>
    /// The menu opened last. It starts out completed, so that the first press gets past the check
    /// in OpenMenu.
    /// </summary>
    private Task _menu = Task.CompletedTask;

    private DebugInfoView(QuarnObject overlay)
    {
        _text = overlay.AddChild("Text", RectTransform.Row(0, 26, 6), new Text
        {
            FontSize = 18,
            IsBold = true,
            MostLines = 1,
            Outline = new Outline(Palette.Outline, 3),
            ReceivesPointer = false,
        });

        var log = overlay.AddChild("Log", RectTransform.Row(130, 320, 8), new Panel { Color = Palette.Ink.WithAlpha(0.75f), ReceivesPointer = false }).Object;
        log.ActiveSelf = false;
        _logText = log.AddChild("Lines", RectTransform.Fill(new Edges(12)), new Mask()).Object
            .AddChild("Text", RectTransform.Fill(), new Text { FontSize = 16, Alignment = Alignment.LowerLeft, ReceivesPointer = false });
        Bind(QuarnUtils.CreateButton(log, "Clear", QuarnUtils.DevelopmentButtonType.Middle, -6, -6, QuarnUtils.RectAnchor.TopRight), ClearLog);

        // Switched off, the button can't be seen but still be pressed.
        var button = QuarnUtils.CreateButton(overlay, "F2", QuarnUtils.DevelopmentButtonType.Small, 0, 70, QuarnUtils.RectAnchor.MiddleLeft);
        var buttonImage = button.Object.AddComponent(new CanvasGroup { Alpha = 0 });
        Bind(button, OpenMenu);
        Show(() => Model.ShowDebugButton, isShown => buttonImage.Alpha = isShown ? 1 : 0);
        Show(() => Model.ShowLog, isShown => log.ActiveSelf = isShown);
    }

    public static Template Template { get; } = Template.For("Development/DebugButton", static () =>
    {
        var overlay = new QuarnObject("DebugButton", RectTransform.Fill());
        overlay.AddComponent(new FramePerSecond(TimeProvider.System));
        return overlay.AddComponent(new DebugInfoView(overlay));
    });

    private DebugInfoViewModel Model => (DebugInfoViewModel)DataContext!;

    protected override void SetData(object? data)
    {
        base.SetData(data);
        if (data is DebugInfoViewModel model)
        {
            // The view owns the model: it is disposed together with the data context's
            // disposables, and then stops listening to the log.
            model.AddTo(DataContextDisposables);
            // Text raises no change of its own, so it is polled. As a reading restarts the
            // measurement, the interval is also the span of the mean: at 60 drawn frames a second
            // it covers about 30.
            AddIntervalUpdateForDataContext(() => _text.Content = model.Text, TimeSpan.FromMilliseconds(500));
        }
    }

    protected override void SourcePropertyChanged(object? sender, PropertyChangedEventArgs e)
    {
        base.SourcePropertyChanged(sender, e);
        if (e.PropertyName == nameof(Model.Log) && Model.Log is { } line)
        {
            AppendLog(line);
        }
    }

    protected override void Update()
    {
        base.Update();
        if (Input.WasPressed(Key.F2))
        {
            OpenMenu();
        }
    }

    /// <summary>Arrow keys pass these buttons by: they belong to the page below.</summary>
    private static void Bind(CommonButton button, Action clicked)
    {
        button.UIButton.IsNavigable = false;
        button.Bind(null, clicked);
    }

    private void OpenMenu()
    {
        // A press while the menu is open does nothing. A failed task counts as completed too, so
        // an error doesn't lock the menu for good.
        if (_menu.IsCompleted && DataContext is not null)
        {
            _menu = ShowMenuAsync();
            FireAndForget(_menu);
        }
    }

    private async Task ShowMenuAsync()
    {
        await this.GetDialogGroup().ShowAsync(Model.GetDebugInfoDialogModel());
        // The setters of the switches write to storage alone, so the overlay would keep its old
        // look without this.
        Model.Invalidate();
    }

    private void AppendLog(string line)
    {
        // A message of 200 characters becomes its first 160 and an ellipsis. One line comes in per
        // call, so taking out one is enough to stay at 14.
        _logLines.Enqueue(line.Length > LongestLogLine ? line[..LongestLogLine] + "…" : line);
        if (_logLines.Count > MostLogLines)
        {
            _logLines.Dequeue();
        }

        _logText.Content = string.Join('\n', _logLines);
    }

    private void ClearLog()
    {
        // The queue has to be emptied along with the text, or the next message would bring the old
        // lines back.
        _logLines.Clear();
        _logText.Content = "";
    }
}
