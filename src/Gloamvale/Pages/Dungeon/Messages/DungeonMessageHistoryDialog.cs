/*
 * Lists the messages of a run in a scroll view, or a placeholder text when there are none. The
 * constructor keeps the scroll view and the close button, because StartInternal needs both to bind
 * up and down to scrolling.
 */
using GeneratedCommon.Common;
using Pelvane.Gloamvale.UI;
using PvCommon.UI.Controls;
using PvCommon.UI.Frames;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>Shows what has happened in this run. Keys and gamepads scroll it.</summary>
public sealed class DungeonMessageHistoryDialog : DialogBase<DungeonMessageHistoryDialogModel>
{
    /// <summary>
    /// A share of the whole scroll range, not a distance: about ten presses cross the list, however
    /// long it is.
    /// </summary>
    private const float ScrollStep = 0.1f;

    private readonly ScrollView _scrollView;
    private readonly CommonButton _close;

    public DungeonMessageHistoryDialog(DialogFrame frame)
    {
        frame.Title = TermDefinition.DungeonMessageHistoryDialog.Title;
        var list = frame.AddList(DungeonMessageHistoryContent.Template);
        _scrollView = list.ScrollView;
        Show(() => Model.ContentModels, rows => list.View.DataContext = rows);
        Show(() => Model.ContentModels is [] ? TermDefinition.DungeonMessageHistoryDialog.NoMessageHistoriesFoundMessage : "", list.Placeholder);
        _close = frame.AddCloseButton(Close, look: ButtonLook.Golden);
    }

    protected override void StartInternal()
    {
        base.StartInternal();
        BindScroll(GamePad.DPadButtonType.Up, ScrollStep);
        BindScroll(GamePad.DPadButtonType.Down, -ScrollStep);
    }

    /// <summary>
    /// Binds nothing when the data bag holds no controller. A positive step moves towards the top.
    /// </summary>
    private void BindScroll(GamePad.DPadButtonType button, float step) => this.GetDataBagValue<GamePadController>()?
        .ButtonDown(new GamePad.DPadButton(button), _close.UIButton, () => _scrollView.VerticalNormalizedPosition += step)
        .AddTo(Disposables);
}
