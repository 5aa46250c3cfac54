/*
 * Ties a Cursor to a grid's measures: Refresh passes on the line length, AddCursor steps and
 * reports. Copies of the struct share one cursor and one subject, since both are references.
 */
using System.Reactive.Subjects;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A cursor for any grid with a fixed number of rows or columns. It highlights nothing, and only tells its index.</summary>
public readonly struct GridCursorHolder
{
    private readonly Subject<int> _indexChanged = new();

    public GridCursorHolder(GridLayoutGroup grid, Cursor.RotateControl? rotateControl, int startIndex, int itemCount)
        : this(new Cursor(grid.StartAxis, rotateControl), grid, startIndex, itemCount)
    {
    }

    public GridCursorHolder(Cursor cursor, GridLayoutGroup grid, int startIndex, int itemCount)
    {
        Cursor = cursor;
        // Must come before ToPosition, which needs the cursor's size and answers the first cell
        // without it.
        Refresh(grid, itemCount);
        cursor.SetCursorPosition(cursor.ToPosition(startIndex));
    }

    public Cursor Cursor { get; }

    public int Index => Cursor.GetCursorIndex();

    public IntVector CursorPosition => Cursor.CursorPosition;

    public IObservable<int> IndexChanged => _indexChanged;

    public void Refresh(GridLayoutGroup grid, int itemCount)
    {
        // A flexible grid gives no count, so the cursor keeps its former layout.
        if (grid.TryGetConstraintCount(itemCount, out var count))
        {
            Cursor.UpdateLayout(itemCount, count);
        }
    }

    public void AddCursor(Axis axis, int step)
    {
        var former = CursorPosition;
        // A step that ends in the same cell, such as one stopped at an edge, is not reported.
        if (step != 0 && (axis == Axis.Vertical ? Cursor.AddCursorY(step) : Cursor.AddCursorX(step)) != former)
        {
            _indexChanged.OnNext(Index);
        }
    }
}
