using System.Reactive.Subjects;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>Places only the cells that it is given, each by its row and column. Those of earlier layouts stay where they are.</summary>
public sealed class UniformGridLayoutGroup : GridLayoutGroup
{
    private readonly Subject<Null?> _layoutUpdated = new();
    private IGridCell[] _cells = [];
    private bool _arePlaced;

    /// <summary>Signals when cells have got their places.</summary>
    public IObservable<Null?> LayoutUpdated => _layoutUpdated;

    /// <summary>The columns and rows of the whole grid, which is aligned as one. Without them, the latest cells count as the whole.</summary>
    public (int Columns, int Rows)? Extent { get; set; }

    /// <summary>Places cells in the next layout, together with those that wait for it already.</summary>
    public void AddUpdateCells(IGridCell[] cells)
    {
        if (cells.Length > 0)
        {
            // The latest come last: a view may have stood for another cell since the last layout.
            _cells = _arePlaced ? cells : [.. _cells.Except(cells), .. cells];
            _arePlaced = false;
            MarkChanged();
        }
    }

    /// <summary>The list knows how large all cells are together, also those that nobody sees.</summary>
    public override LayoutSize GetLayoutSize(Axis axis) => default;

    protected override void ArrangeChildren(Axis axis)
    {
        var isHorizontal = axis == Axis.Horizontal;
        var (columns, rows) = Extent ?? GetCells(_cells.Length);
        var (size, gap, count) = isHorizontal ? (CellSize.X, Spacing.X, columns) : (CellSize.Y, Spacing.Y, rows);
        var start = GetStart(axis, count * (size + gap) - gap);
        foreach (var cell in _cells)
        {
            if (cell.RectTransform is { } place)
            {
                Place(place, axis, start + (isHorizontal ? cell.Column : cell.Row) * (size + gap), size);
            }
        }

        if (_cells.Length > 0 && axis == Axis.Vertical)
        {
            _arePlaced = true;
            _layoutUpdated.OnNext();
        }
    }
}
