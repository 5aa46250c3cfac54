using System.Reactive.Subjects;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>Places only the cells that it is given, each by its row and column. Those of earlier frames stay where they are.</summary>
public sealed class UniformGridLayoutGroup : GridLayoutGroup
{
    private readonly Subject<Null?> _layoutUpdated = new();
    private IGridCell[] _cells = [];
    private int _lastUpdateFrameCount = -1;

    /// <summary>Signals when cells have got their places.</summary>
    public IObservable<Null?> LayoutUpdated => _layoutUpdated;

    /// <summary>Places cells in the next layout, together with those that came earlier in the same frame.</summary>
    public void AddUpdateCells(IGridCell[] cells)
    {
        if (cells.Length > 0)
        {
            _cells = Time.FrameCount == _lastUpdateFrameCount ? [.. _cells.Union(cells)] : cells;
            _lastUpdateFrameCount = Time.FrameCount;
            MarkChanged();
        }
    }

    /// <summary>The list knows how large all cells are together, also those that nobody sees.</summary>
    public override LayoutSize GetLayoutSize(Axis axis) => default;

    protected override void ArrangeChildren(Axis axis)
    {
        foreach (var cell in _cells)
        {
            if (cell.RectTransform is { } place)
            {
                var (start, size, gap, index) = axis == Axis.Horizontal
                    ? (Padding.Left, CellSize.X, Spacing.X, cell.Column)
                    : (Padding.Top, CellSize.Y, Spacing.Y, cell.Row);
                Place(place, axis, start + index * (size + gap), size);
            }
        }

        if (_cells.Length > 0 && axis == Axis.Vertical)
        {
            _layoutUpdated.OnNext();
        }
    }
}
