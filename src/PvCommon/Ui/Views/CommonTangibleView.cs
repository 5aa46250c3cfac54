using GeneratedCommon.Common;
using PvCommon.Input;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A view that the player can press, click and hold.</summary>
public class CommonTangibleView : CommonView, IPointerDownHandler, IPointerUpHandler, IPointerExitHandler
{
    private readonly HoldHelper _holdHelper = new();

    public void OnPointerDown(PointerEvent e)
    {
        if (IsMeant(e))
        {
            _Press.OnNext(this, true);
            _holdHelper.OnPress(true);
        }
    }

    public void OnPointerUp(PointerEvent e)
    {
        if (!IsMeant(e))
        {
            return;
        }

        _Press.OnNext(this, false);
        if (e.IsDragging)
        {
            _holdHelper.Cancel();
        }
        else
        {
            _holdHelper.OnPress(false);
        }
    }

    public void OnPointerExit(PointerEvent e)
    {
        if (this.IsAllParentsEnabled())
        {
            _holdHelper.Cancel();
        }
    }

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        _holdHelper.OnEvent.Subscribe(OnGesture).AddTo(Disposables);
    }

    protected override void OnDisable()
    {
        // A list may show another element here when the gesture would end.
        _holdHelper.Cancel();
        base.OnDisable();
    }

    private bool IsMeant(PointerEvent e) => e.Button == PointerButtons.Primary && this.IsAllParentsEnabled();

    private void OnGesture(HoldHelper.EventType gesture)
    {
        if (!this.IsAllParentsEnabled())
        {
            return;
        }

        var events = gesture switch
        {
            HoldHelper.EventType.Click => _Click,
            HoldHelper.EventType.ShortClick => _ShortClick,
            _ => _Hold,
        };
        events.OnNext(this);
    }
}
