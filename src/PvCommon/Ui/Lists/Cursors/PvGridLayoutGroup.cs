using System.Reactive.Subjects;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A grid that tells when its children have got their places.</summary>
public sealed class PvGridLayoutGroup : GridLayoutGroup
{
    private readonly Subject<Null?> _layoutUpdated = new();

    public IObservable<Null?> LayoutUpdated => _layoutUpdated;

    protected override void ArrangeChildren(Axis axis)
    {
        base.ArrangeChildren(axis);
        if (axis == Axis.Vertical)
        {
            _layoutUpdated.OnNext();
        }
    }
}
