/*
 * Lays children out in equal cells by turning each child's index into a column and a row.
 * GetLayoutSize, which reports the wished size, and ArrangeChildren, which places the children
 * along one axis per call, both take their counts from GetCells. A flexible grid reads the
 * element's present width or height there, so when rows are filled first, the width must be
 * settled before the height is asked for. Setters go through Change, which marks the group for
 * another layout pass when a value differs.
 */
using System.Numerics;

namespace Quarn;

/// <summary>Children in cells of one size.</summary>
public class GridLayoutGroup : LayoutGroup
{
    private Vector2 _cellSize = new(100);
    private Vector2 _spacing;
    private Corner _startCorner;
    private Axis _startAxis;
    private GridConstraint _constraint;
    private int _constraintCount = 2;

    public Vector2 CellSize
    {
        get => _cellSize;
        set => Change(ref _cellSize, value);
    }

    public Vector2 Spacing
    {
        get => _spacing;
        set => Change(ref _spacing, value);
    }

    /// <summary>Where the first child stands.</summary>
    public Corner StartCorner
    {
        get => _startCorner;
        set => Change(ref _startCorner, value);
    }

    /// <summary>Horizontal fills one row after the other, vertical one column after the other.</summary>
    public Axis StartAxis
    {
        get => _startAxis;
        set => Change(ref _startAxis, value);
    }

    public GridConstraint Constraint
    {
        get => _constraint;
        set => Change(ref _constraint, value);
    }

    /// <summary>The fixed number of columns or rows.</summary>
    public int ConstraintCount
    {
        get => _constraintCount;
        // At least 1, because GetCells divides by it.
        set => Change(ref _constraintCount, Math.Max(1, value));
    }

    public override LayoutSize GetLayoutSize(Axis axis)
    {
        var count = ArrangedChildren.Count;
        var (columns, rows) = GetCells(count);
        // GetCells may read the very width that is being asked for, so a flexible grid reckons
        // from the child count instead: at least one column, preferably a nearly square grid. Ten
        // children wish for 4 columns.
        if (_constraint == GridConstraint.Flexible && axis == Axis.Horizontal)
        {
            return new LayoutSize(GetLength(axis, 1), GetLength(axis, (int)MathF.Ceiling(MathF.Sqrt(count))));
        }

        var length = GetLength(axis, axis == Axis.Horizontal ? columns : rows);
        return new LayoutSize(length, length);
    }

    protected override void ArrangeChildren(Axis axis)
    {
        // Read once, since each access filters the children again and refills the same list.
        var children = ArrangedChildren;
        var (columns, rows) = GetCells(children.Count);
        var isHorizontal = axis == Axis.Horizontal;
        var cells = isHorizontal ? columns : rows;
        var size = isHorizontal ? _cellSize.X : _cellSize.Y;
        var step = size + (isHorizontal ? _spacing.X : _spacing.Y);
        var isReversed = isHorizontal
            ? _startCorner is Corner.UpperRight or Corner.LowerRight
            : _startCorner is Corner.LowerLeft or Corner.LowerRight;
        // The last cell has no gap after it: 3 cells of 100 with a spacing of 10 need 3 * 110 - 10
        // = 320.
        var start = GetStart(axis, cells * step - (step - size));
        for (var i = 0; i < children.Count; i++)
        {
            // The remainder runs along the start axis, the quotient across it. With 3 columns
            // filled row by row, child 4 gets column 1 and row 1.
            var cell = (_startAxis, axis) switch
            {
                (Axis.Horizontal, Axis.Horizontal) => i % columns,
                (Axis.Horizontal, _) => i / columns,
                (_, Axis.Horizontal) => i / rows,
                _ => i % rows,
            };
            // Reversing mirrors the cell number, so in 3 columns from the right, cell 0 becomes 2.
            Place(children[i], axis, start + step * (isReversed ? cells - 1 - cell : cell), size);
        }
    }

    /// <summary>The columns and rows that so many children fill.</summary>
    protected (int Columns, int Rows) GetCells(int count)
    {
        // An empty grid counts as one cell; with 0, Fill would divide by zero.
        count = Math.Max(1, count);
        switch (_constraint)
        {
            case GridConstraint.FixedColumnCount:
                return Fill(_constraintCount, DivideUp(count, _constraintCount));
            case GridConstraint.FixedRowCount:
                return Fill(DivideUp(count, _constraintCount), _constraintCount);
            default:
                return _startAxis == Axis.Horizontal
                    ? Fill(GetFittingCells(Axis.Horizontal), int.MaxValue)
                    : Fill(int.MaxValue, GetFittingCells(Axis.Vertical));
        }

        (int Columns, int Rows) Fill(int columns, int rows)
        {
            // Only cells that hold a child count for the alignment.
            if (_startAxis == Axis.Horizontal)
            {
                // Clipping comes before the division, so an int.MaxValue from GetFittingCells
                // can't overflow in DivideUp. Two children in 3 fixed columns give 2 columns and 1
                // row.
                columns = Math.Min(columns, count);
                return (columns, DivideUp(count, columns));
            }

            rows = Math.Min(rows, count);
            return (DivideUp(count, rows), rows);
        }
    }

    private int GetFittingCells(Axis axis)
    {
        // A little tolerance, so that a size computed for n cells holds n.
        const float Tolerance = 0.001f;
        var (room, size, gap) = axis == Axis.Horizontal
            ? (RectTransform.Width - Padding.Horizontal, _cellSize.X, _spacing.X)
            : (RectTransform.Height - Padding.Vertical, _cellSize.Y, _spacing.Y);
        // n cells have only n - 1 gaps, so one gap is added to the room: 320 holds (320 + 10) /
        // 110 = 3 cells. Too little room still gives one cell, and cells that take no length are
        // unlimited.
        return size + gap <= 0 ? int.MaxValue : Math.Max(1, (int)((room + gap + Tolerance) / (size + gap)));
    }

    private float GetLength(Axis axis, int cells) => axis == Axis.Horizontal
        ? cells * (_cellSize.X + _spacing.X) - _spacing.X + Padding.Horizontal
        : cells * (_cellSize.Y + _spacing.Y) - _spacing.Y + Padding.Vertical;

    private static int DivideUp(int value, int by) => (value + by - 1) / by;
}
