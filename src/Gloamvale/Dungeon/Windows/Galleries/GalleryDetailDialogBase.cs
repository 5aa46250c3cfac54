using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale;

/// <summary>Shows an entry of the collection between arrows to its neighbours.</summary>
public abstract class GalleryDetailDialogBase<TModel, TContent> : DialogBase<TModel>
    where TModel : GalleryPager<TContent>
    where TContent : GallerySelectionContentModelBase
{
    private const float ArrowWidth = 76;

    private readonly CommonButton _previous;
    private readonly CommonButton _next;

    /// <param name="frame">Gets the window's content.</param>
    /// <param name="stageSize">How wide and high the place between the arrows is.</param>
    protected GalleryDetailDialogBase(DialogFrame frame, float stageSize)
    {
        var row = frame.Body.AddChild("Stage", new RectTransform(), new HorizontalLayoutGroup { ChildAlignment = Alignment.MiddleCenter, FillsAcross = false }).Object;
        _previous = AddArrow(row, "◀");
        Stage = row.AddChild("Place", new RectTransform(), new LayoutElement { Width = new LayoutSize(stageSize, stageSize, 1), Height = new LayoutSize(stageSize) }).Object;
        _next = AddArrow(row, "▶");
        Show(() => Model.PrevButtonEnable, isShown => _previous.IsVisible = isShown);
        Show(() => Model.NextButtonEnable, isShown => _next.IsVisible = isShown);
    }

    /// <summary>Where the entry itself stands.</summary>
    protected QuarnObject Stage { get; }

    protected override void StartInternal()
    {
        base.StartInternal();
        Bind(_previous, GamePad.DPadButtonType.Left, -1);
        Bind(_next, GamePad.DPadButtonType.Right, 1);
    }

    private static CommonButton AddArrow(QuarnObject row, string sign)
    {
        var arrow = ButtonFrame.Add(row, sign, new CommonButton());
        arrow.Object.GetComponent<LayoutElement>()!.Width = new LayoutSize(ArrowWidth);

        // Its own key presses it, so the selection needn't come here.
        arrow.Object.GetComponent<Button>()!.IsNavigable = false;
        return arrow;
    }

    private void Bind(CommonButton arrow, GamePad.DPadButtonType button, int step) => this.GetDataBagValue<GamePadController>()?
        .ClickButtonDown(new GamePad.DPadButton(button), arrow, Disposables, () => Model.AddIndex(step), isShowButtonIcon: false, ignoreLayout: true);
}
