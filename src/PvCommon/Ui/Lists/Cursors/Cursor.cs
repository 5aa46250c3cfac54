using System.Reactive.Subjects;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A place among the filled cells of a grid: x counts columns to the right, y rows downwards. It reads no input itself.</summary>
/// <param name="axis">Horizontal when the grid fills one row after the other.</param>
/// <param name="rotateControl">What happens at the edges; without it, the cursor stops there.</param>
public sealed partial class Cursor(Axis axis, Cursor.RotateControl? rotateControl = null)
{
    private readonly RotateControl _edges = rotateControl ?? new();
    private readonly Subject<CursorChangedEventArgs> _cursorChanged = new();
    private readonly Subject<OverflowStatus> _overflow = new();
    private int? _announcedIndex;

    public IObservable<CursorChangedEventArgs> CursorChanged => _cursorChanged;

    /// <summary>A step would have left the filled cells. It is told before the cursor stops or rolls over.</summary>
    public IObservable<OverflowStatus> Overflow => _overflow;

    public Axis Axis { get; set; } = axis;

    public bool AxisIsHorizontal => Axis == Axis.Horizontal;

    public bool AxisIsVertical => Axis == Axis.Vertical;

    public IntVector CursorPosition { get; private set; }

    /// <summary>The cell of the last item.</summary>
    public IntVector LastPosition { get; private set; }

    /// <summary>Columns and rows.</summary>
    public IntVector Size { get; private set; }

    /// <summary>The view whose toggle the cursor switched on last.</summary>
    internal QuarnObject? Highlighted { get; private set; }

    /// <summary>The cursor's cell, or the last item's when the grid has shrunk from under it.</summary>
    internal IntVector NearestFilledPosition => ToPosition(Math.Min(GetCursorIndex(), CalcIndex(LastPosition.X, LastPosition.Y)));

    public void SetCursorPosition(IntVector position) => CursorPosition = position;

    public int GetCursorIndex() => CalcIndex(CursorPosition.X, CursorPosition.Y);

    public int CalcIndex(int x, int y) => AxisIsHorizontal ? x + y * Size.X : y + x * Size.Y;

    /// <summary>The first cell while the grid is empty.</summary>
    public IntVector ToPosition(int index) =>
        Size == default ? default : AxisIsHorizontal ? new(index % Size.X, index / Size.X) : new(index / Size.Y, index % Size.Y);

    /// <summary>Takes the number of items and how many of them fill a line. Answers whether <see cref="Size"/> has changed.</summary>
    public bool UpdateLayout(int itemsSourceCount, int constraintCount)
    {
        var former = Size;
        var lines = itemsSourceCount > 0 && constraintCount > 0 ? (itemsSourceCount - 1) / constraintCount + 1 : 0;
        Size = lines == 0 ? default : AxisIsHorizontal ? new(constraintCount, lines) : new(lines, constraintCount);
        LastPosition = ToPosition(itemsSourceCount - 1);
        return Size != former;
    }

    /// <summary>The last filled column of a row.</summary>
    public int GetMaxPositionX(int y) =>
        AxisIsHorizontal ? GetEndOfLine(y, LastPosition.Y, LastPosition.X, Size.X) : LastPosition.X - (y > LastPosition.Y ? 1 : 0);

    /// <summary>The last filled row of a column.</summary>
    public int GetMaxPositionY(int x) =>
        AxisIsVertical ? GetEndOfLine(x, LastPosition.X, LastPosition.Y, Size.Y) : LastPosition.Y - (x > LastPosition.X ? 1 : 0);

    public IntVector AddCursorX(int step) => CursorPosition = CursorPosition with
    {
        X = Land(CursorPosition.X + step, GetMaxPositionX(CursorPosition.Y), _edges.RotateTypeX, RotateDirection.Left, RotateDirection.Right),
    };

    public IntVector AddCursorY(int step) => CursorPosition = CursorPosition with
    {
        Y = Land(CursorPosition.Y + step, GetMaxPositionY(CursorPosition.X), _edges.RotateTypeY, RotateDirection.Up, RotateDirection.Down),
    };

    /// <summary>Switching a view on switches the former one off.</summary>
    public void SetToggleContent(QuarnObject? view, bool shows)
    {
        if (shows)
        {
            SetToggleContent(Highlighted, false);
            Highlighted = view;
        }

        if (view.Exists() && view.GetComponent<IToggleContent>() is { } toggle)
        {
            toggle.IsOn = shows;
        }
    }

    /// <summary>The same index is not told twice in a row.</summary>
    public void SendCursorChangedEvent(QuarnObject view, int cursorIndex)
    {
        if (_announcedIndex != cursorIndex)
        {
            _announcedIndex = cursorIndex;
            _cursorChanged.OnNext(new(cursorIndex, view));
        }
    }

    private static int GetEndOfLine(int line, int lastLine, int endOfLastLine, int length) =>
        line > lastLine ? 0 : line == lastLine ? endOfLastLine : length - 1;

    private int Land(int target, int max, RotateType edge, RotateDirection start, RotateDirection end)
    {
        if (target >= 0 && target <= max)
        {
            return target;
        }

        var isBeyondEnd = target > max;
        _overflow.OnNext(new(isBeyondEnd ? end : start, target, max));
        return isBeyondEnd == (edge == RotateType.Stop) ? max : 0;
    }
}
