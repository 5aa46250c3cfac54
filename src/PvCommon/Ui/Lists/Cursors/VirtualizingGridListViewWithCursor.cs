/*
 * Moves a cursor over a grid in which only some cells have views. OnItemsUpdated gives the cursor
 * its measures and jumps to its cell, while SetCursor normally glides there. Each stores the
 * position, scrolls and then highlights, in that order. A cell far away may get its view only
 * after the scroll, so Update highlights again after each layout.
 */
using GeneratedCommon.Tasks;
using PvCommon.Timeline;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A grid of any length with a cursor, whose line it scrolls into sight.</summary>
public class VirtualizingGridListViewWithCursor : VirtualizingGridListView, ICursorControl
{
    /// <summary>
    /// Belongs to the latest animated scroll, and lets the next call of Scroll stop it.
    /// </summary>
    private CancellationTokenSource? _scrolling;
    private bool _hasNewLayout;

    /// <summary>How many milliseconds it takes to bring a line into sight.</summary>
    public int ScrollSpeedMesc { get; set; } = 120;

    public Cursor.RotateControl RotateControl { get; init; } = new();

    /// <summary>
    /// A list that scrolls vertically fills one row after the other, so the cursor's axis lies
    /// across the scrolling direction.
    /// </summary>
    public Cursor Cursor => field ??= new(IsVertical ? Axis.Horizontal : Axis.Vertical, RotateControl);

    public bool ShowsCursor
    {
        get;
        set
        {
            field = value;
            if (HasAwoken)
            {
                this.ShowCursor(value);
            }
        }
    }
    = true;

    /// <summary>How many cells fill a line.</summary>
    public int ConstraintCount => IsVertical ? ColumnsInPage : RowsInPage;

    public int GetCursorIndex() => Cursor.GetCursorIndex();

    public QuarnObject? GetSelectedQuarnObject() => GetCellView(GetCursorIndex());

    public void SetCursor(int index) => SetCursor(Cursor.ToPosition(index));

    public void SetCursor(IntVector position) => SetCursor(position, ScrollSpeedMesc);

    public void SetCursor(IntVector position, int scrollSpeedMesc)
    {
        Cursor.SetCursorPosition(position);
        // Scrolling comes before selecting, since it can bring the cell its view. While there is
        // none, SetSelected only switches the former highlight off.
        Scroll(position, scrollSpeedMesc);
        this.SetSelected();
    }

    public void SetDataContext(object? data) => DataContext = data;

    public void SetDataContext(object? data, IntVector position)
    {
        // Stored before the data, so that the update it sets off keeps to this cell.
        Cursor.SetCursorPosition(position);
        DataContext = data;
    }

    protected override void StartInternal()
    {
        base.StartInternal();
        Disposables.Add(Layout.LayoutUpdated.Subscribe(() => _hasNewLayout = true));
    }

    protected override void Update()
    {
        // The cursor's cell may have got its view only now.
        if (_hasNewLayout)
        {
            _hasNewLayout = false;
            // Harmless to repeat for the same cell, as its index is not announced twice in a row.
            this.SetSelected();
        }
    }

    protected override void OnViewCreated(QuarnObject view)
    {
        base.OnViewCreated(view);
        view.LeaveMovesToCursor();
    }

    protected override void OnItemsUpdated()
    {
        base.OnItemsUpdated();
        Cursor.UpdateLayout(Count, ConstraintCount);
        // Jumps without an animation, and falls back to the last item if the list has become
        // shorter than the cursor's index.
        SetCursor(Cursor.NearestFilledPosition, 0);
    }

    private static FloatAnimation CreateMoveAnimation(float from, float to, int msec) => new()
    {
        From = from,
        To = to,
        Duration = new(msec),
        RepeatBehavior = RepeatBehavior.Once,
        EasingFunction = new SineEase { Mode = EasingMode.EaseOut },
    };

    private void Scroll(IntVector position, int msec)
    {
        // Also when this line is in sight: the scroll to an earlier one would carry it away.
        _scrolling?.CancelAndDispose();
        _scrolling = null;

        var (view, content) = (ScrollRect.Viewport!.Size, ItemsContainerTransform.Size);
        // Both cases measure distance from the start of the content, so the horizontal position,
        // which runs the other way, is negated. The length includes the padding on both sides.
        var (current, start, length, seen, all) = IsVertical
            ? (ScrollPosition.Y, position.Y * Step.Y, CellHeight + Padding.Vertical, view.Y, content.Y)
            : (-ScrollPosition.X, position.X * Step.X, CellWidth + Padding.Horizontal, view.X, content.X);
        // Moves no further than needed. With 300 in sight and a line of 100, a line at 400 seen
        // from 0 gives 200, so it ends at the far edge; a line at 100 seen from 200 gives 100, so
        // it begins at the near edge. A line at 300 seen from 200 is in sight and gives 200, which
        // is no move.
        var target = Math.Min(start, Math.Max(current, start + length - seen));
        // Content that fits has nowhere to scroll, and all - seen could be zero, by which ScrollTo
        // divides.
        if (all <= seen || target == current)
        {
            return;
        }

        if (msec < 1)
        {
            ScrollTo(target);
            return;
        }

        // Made from CancelOnDestroy, and kept so that the next scroll can cancel this one.
        _scrolling = CancelOnDestroy.ToCancellationTokenSourceOneWay();
        var animation = CreateMoveAnimation(current, target, msec);
        animation.StartAsync(() => ScrollTo(animation.Value), _scrolling.Token).FireAndForget();

        // The vertical position runs from 1 at the top to 0 at the bottom, the horizontal one from
        // 0 to 1. With 1000 in all and 300 in sight, a distance of 350 gives 0.5 in both.
        void ScrollTo(float distance) =>
            ScrollRect.NormalizedPosition = IsVertical
                ? ScrollRect.NormalizedPosition with { Y = 1 - distance / (all - seen) }
                : ScrollRect.NormalizedPosition with { X = distance / (all - seen) };
    }
}
