/*
 * Keeps a Cursor in step with the grid's items and layout. With a fixed constraint, OnItemsUpdated
 * can measure the grid at once; a flexible one has to wait until a layout pass sets a flag that
 * Update picks up. Both ways end in UpdateLayout, which places the cursor anew if needed.
 * SetCursor stores the cell and then has SetSelected highlight and announce its view.
 */
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A grid with a cursor and a view for every element. Its items container has a <see cref="PvGridLayoutGroup"/>.</summary>
public class GridListViewWithCursor : Selector, ICursorControl
{
    /// <summary>
    /// Set by the layout event and cleared in Update. It stays set while there is no source, so the
    /// layout is handled once one arrives.
    /// </summary>
    private bool _hasNewLayout;

    public Cursor.RotateControl RotateControl { get; init; } = new();

    /// <summary>
    /// Made on first use, when the items container can be asked for its axis and RotateControl has
    /// its final value.
    /// </summary>
    public Cursor Cursor => field ??= new(Layout.StartAxis, RotateControl);

    public bool ShowsCursor
    {
        get;
        set
        {
            field = value;
            // Before that the value is only stored, and SetSelected reads it later.
            if (HasAwoken)
            {
                this.ShowCursor(value);
            }
        }
    }
    = true;

    public RectTransform ItemsContainerTransform => ItemsContainer.RectTransform;

    public PvGridLayoutGroup Layout => ItemsContainer.GetComponent<PvGridLayoutGroup>()
        ?? throw new InvalidOperationException($"{this} needs a {nameof(PvGridLayoutGroup)} on its items container.");

    public bool AxisIsHorizontal => Layout.StartAxis == Axis.Horizontal;

    public bool AxisIsVertical => Layout.StartAxis == Axis.Vertical;

    private IEnumerable<QuarnObject> CellViews => Enumerable.Range(0, ItemsSource?.Count ?? 0).Select(GetCellView).OfType<QuarnObject>();

    public int GetCursorIndex() => Cursor.GetCursorIndex();

    public QuarnObject? GetSelectedQuarnObject() => GetCellView(GetCursorIndex());

    public void SetCursor(int index) => SetCursor(Cursor.ToPosition(index));

    public void SetCursor(IntVector position)
    {
        Cursor.SetCursorPosition(position);
        this.SetSelected();
    }

    public void SetDataContext(object? data) => DataContext = data;

    public void SetDataContext(object? data, IntVector position)
    {
        // The position goes first, so that an update set off by the new data already finds the
        // cursor there.
        Cursor.SetCursorPosition(position);
        DataContext = data;
    }

    protected override void StartInternal()
    {
        base.StartInternal();
        Disposables.Add(Layout.LayoutUpdated.Subscribe(() => _hasNewLayout = true));

        // The first layout may have passed already.
        Layout.MarkChanged();
    }

    protected override void Update()
    {
        if (_hasNewLayout && ItemsSource is { Count: var count })
        {
            _hasNewLayout = false;
            UpdateLayout(count, Layout.TryGetConstraintCount(count, out var constraint) ? constraint : CalcConstraintCount());
        }
    }

    protected override void OnViewCreated(QuarnObject view)
    {
        base.OnViewCreated(view);
        view.LeaveMovesToCursor();
    }

    protected override void OnItemsUpdated()
    {
        // A reused view stands where it stood before, but the cursor goes by the elements' order.
        foreach (var (index, view) in CellViews.Index())
        {
            view.Transform.SiblingIndex = index;
        }

        // A flexible grid is skipped here, since its views have no new places yet.
        if (ItemsSource is { Count: var count } && Layout.TryGetConstraintCount(count, out var constraint))
        {
            UpdateLayout(count, constraint);
        }
    }

    /// <summary>The views in the first line.</summary>
    private int CalcConstraintCount()
    {
        // Cells of one line share the coordinate across the fill direction: heights of 0, 0, 0,
        // -50 in a horizontal grid give 3. Without views the count is 0, since the condition is
        // never evaluated.
        var lines = CellViews.Select(x => x.Transform.LocalPosition).Select(x => AxisIsHorizontal ? x.Y : x.X).ToList();
        return lines.TakeWhile(x => x == lines[0]).Count();
    }

    private void UpdateLayout(int itemCount, int constraintCount)
    {
        var hasNewSize = Cursor.UpdateLayout(itemCount, constraintCount);
        // A new size gives the cursor's cell another index, and a reused view may have left the
        // cell. If ten items in five columns shrink to six, the size stays 5 by 2, but a cursor at
        // index 8 goes to index 5, the first cell of the second row. When none of this holds, the
        // selection is left alone.
        if (hasNewSize || GetCursorIndex() >= itemCount || GetSelectedQuarnObject() != Cursor.Highlighted)
        {
            SetCursor(Cursor.NearestFilledPosition);
        }
    }
}
