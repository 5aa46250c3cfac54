using System.Reactive.Subjects;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>The scroll view of windows and pages. It stands still while everything fits, and tells when the player takes hold of it.</summary>
public sealed class PvScrollRect : ScrollView
{
    private readonly Subject<Null?> _beginDrag = new();

    /// <summary>Signals the start of every drag. A notch of the wheel and a step by key count as one.</summary>
    public IObservable<Null?> BeginDrag => _beginDrag;

    /// <summary>Lets the content move only along the bars that are shown. An axis without a bar stays as it is.</summary>
    public void UpdateMovementType()
    {
        if (!HidesUnneededBars)
        {
            return;
        }

        if (HorizontalScrollbar is { } across && Horizontal != across.Object.ActiveSelf)
        {
            Horizontal = !Horizontal;
            if (!Horizontal)
            {
                HorizontalNormalizedPosition = 0;
            }
        }

        if (VerticalScrollbar is { } upright && Vertical != upright.Object.ActiveSelf)
        {
            Vertical = !Vertical;
            if (!Vertical)
            {
                VerticalNormalizedPosition = 1;
            }
        }
    }

    protected override void OnSteered() => _beginDrag.OnNext(null);

    protected override void LateUpdate()
    {
        base.LateUpdate();
        UpdateMovementType();
    }
}
