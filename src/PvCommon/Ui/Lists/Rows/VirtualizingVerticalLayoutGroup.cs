using System.Reactive.Subjects;
using GeneratedCommon.Common;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>Stacks only the rows that it is given, from a given place downwards, and reports their heights.</summary>
public sealed class VirtualizingVerticalLayoutGroup : VerticalLayoutGroup
{
    private readonly Subject<IndexedItem<float>[]> _layoutUpdated = new();
    private VirtualizingListItem[] _visibleItems = [];
    private float _top;

    /// <summary>The height and index of each row, when they have got their places.</summary>
    public IObservable<IndexedItem<float>[]> LayoutUpdated => _layoutUpdated;

    public bool AlignmentIsUpper => ChildAlignment is Alignment.UpperLeft or Alignment.UpperCenter or Alignment.UpperRight;

    public bool AlignmentIsLower => ChildAlignment is Alignment.LowerLeft or Alignment.LowerCenter or Alignment.LowerRight;

    public void Clear() => UpdateItems([], 0);

    /// <summary>Takes the rows, and how far below the upper padding the first of them begins.</summary>
    public void UpdateItems(IEnumerable<VirtualizingListItem> visibleItems, float top)
    {
        VirtualizingListItem[] items = [.. visibleItems.OrderBy(static x => x.Index)];
        if (top != _top || !items.SequenceEqual(_visibleItems))
        {
            (_visibleItems, _top) = (items, top);
            MarkChanged();
        }
    }

    /// <summary>The height of a new row, ahead of the layout.</summary>
    public float Measure(VirtualizingListItem item)
    {
        // A text knows its height only when it has its width.
        Arrange(Axis.Horizontal);
        foreach (var group in item.View?.GetComponentsInChildren<LayoutGroup>() ?? [])
        {
            group.Arrange(Axis.Horizontal);
        }

        return item.PreferredHeight;
    }

    /// <summary>The list knows how high all rows are together, also those that nobody sees.</summary>
    public override LayoutSize GetLayoutSize(Axis axis) => axis == Axis.Horizontal ? base.GetLayoutSize(axis) : default;

    protected override void ArrangeChildren(Axis axis)
    {
        if (axis == Axis.Horizontal)
        {
            base.ArrangeChildren(axis);
        }
        else if (_visibleItems.Length > 0)
        {
            _layoutUpdated.OnNext(Stack());
        }
    }

    private IndexedItem<float>[] Stack()
    {
        var heights = Array.ConvertAll(_visibleItems, static x => new IndexedItem<float>(x.PreferredHeight, x.Index));
        double position = Padding.Top + _top;
        foreach (var (item, (height, _)) in _visibleItems.Zip(heights))
        {
            if (item.RectTransform is { } rect)
            {
                Place(rect, Axis.Vertical, (float)position, height);
            }

            position += height + Spacing;
        }

        return heights;
    }
}
