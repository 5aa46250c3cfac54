using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>
/// The cursor of a list: keys and gamepads walk its rows in their order, and the list scrolls along. Beyond its ends the selection
/// goes on to the controls around it. The button that confirms clicks the selected row, so the list reports the choice itself.
/// </summary>
public sealed class GamePadScroll : QuarnBehaviour, ISelectionLeader
{
    private readonly ScrollView _scrollRect;
    private readonly Selector _listView;
    private int _cursorIndex;

    public GamePadScroll(ScrollView scrollRect, Selector listView)
    {
        (_scrollRect, _listView) = (scrollRect, listView);
        listView.ItemsSourceChanged.Subscribe(_ => _cursorIndex = FirstModel is null ? 0 : Math.Max(0, listView.ItemsSource?.IndexOf(FirstModel) ?? 0));
    }

    /// <summary>The row on which the cursor begins in a new source; without it, the first one.</summary>
    public object? FirstModel { get; set; }

    /// <summary>The rows that have a view, in their order.</summary>
    public IEnumerable<QuarnObject> Items => Enumerable.Range(0, ItemsCount).Select(_listView.GetCellView).OfType<QuarnObject>();

    public int ItemsCount => _listView.ItemsSource?.Count ?? 0;

    /// <summary>The row under the cursor.</summary>
    public RectTransform? Item => _listView.GetCellView(_cursorIndex)?.RectTransform;

    /// <summary>How many cells stand side by side.</summary>
    private int Columns
    {
        get
        {
            var top = Items.First().RectTransform.WorldBounds.Top;
            return Items.TakeWhile(cell => MathF.Abs(cell.RectTransform.WorldBounds.Top - top) < 1).Count();
        }
    }

    /// <summary>Moves the cursor, but not beyond the ends, and shows and selects its row.</summary>
    public void UpdateCursor(int addIndex)
    {
        if (ItemsCount > 0)
        {
            _cursorIndex = Math.Clamp(_cursorIndex + addIndex, 0, ItemsCount - 1);
            Scroll(_cursorIndex);
            Item?.Object.GetComponentInChildren<Selectable>()?.Select();
        }
    }

    /// <summary>Brings a row into sight.</summary>
    public void Scroll(int nodeIndex)
    {
        if (_listView.GetCellView(nodeIndex) is { } row)
        {
            _scrollRect.Reveal(row.RectTransform);
        }
        else if (_listView is VirtualizingGridListView longList)
        {
            // Rows are equally high, so the same share of the way always shows the row.
            _scrollRect.VerticalNormalizedPosition = 1 - (float)nodeIndex / Math.Max(1, ItemsCount - 1);
            longList.UpdateItems();
        }
    }

    // Rows that are still scrolling in lie behind the buttons below the list, which would be nearer than the next row.
    bool ISelectionLeader.Lead(QuarnObject from, MoveDirection direction)
    {
        var index = Enumerable.Range(0, ItemsCount).FirstOrDefault(i => _listView.GetCellView(i) == from, -1);
        if (index < 0 || direction is not (MoveDirection.Up or MoveDirection.Down))
        {
            return false;
        }

        var columns = Columns;
        var next = direction == MoveDirection.Up ? index - columns : Math.Min(index + columns, ItemsCount - 1);
        if (_listView.GetCellView(next)?.GetComponent<Selectable>() is not { IsNavigable: true, IsInteractable: true } || next / columns == index / columns)
        {
            return false;
        }

        _cursorIndex = index;
        UpdateCursor(next - index);
        return true;
    }
}
