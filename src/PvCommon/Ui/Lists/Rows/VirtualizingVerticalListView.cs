using System.Reactive.Subjects;
using GeneratedCommon.Common;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>
/// Rows of different heights, each measured when it comes into sight. The list's object is the content of its scroll view,
/// hangs from the view's upper edge, and has a <see cref="VirtualizingVerticalLayoutGroup"/>.
/// </summary>
public partial class VirtualizingVerticalListView : VirtualizingHorizontalOrVerticalListView
{
    private readonly Subject<Null?> _scrollRectContentSizeChanged = new();
    private readonly ListItemManager _listItems;

    // A new view takes its element only when it has started, so its height says nothing before that.
    private readonly Dictionary<QuarnObject, VirtualizingItemInfo> _awaitingData = [];
    private bool _forceUpdateItems;

    public VirtualizingVerticalListView() => _listItems = new(this);

    /// <summary>The heights of the rows that have been shown, by index.</summary>
    public Dictionary<int, float?> HeightCache { get; } = [];

    public IObservable<Null?> ScrollRectContentSizeChanged => _scrollRectContentSizeChanged;

    public VirtualizingVerticalLayoutGroup Layout => field ??= Object.GetComponent<VirtualizingVerticalLayoutGroup>()
        ?? throw new InvalidOperationException($"{this} needs a {nameof(VirtualizingVerticalLayoutGroup)} beside it.");

    private float ViewHeight => ScrollRect.Viewport!.Height;

    private float ScrollRoom => Math.Max(0, RectTransform.Height - ViewHeight);

    /// <summary>How far the player has scrolled, not counting a pull beyond the ends.</summary>
    private float Position => Math.Clamp(RectTransform.AnchoredPosition.Y, 0, ScrollRoom);

    /// <summary>Whether there is such a bar, and more content along it than can be seen.</summary>
    public static bool IsScrollable(Scrollbar? scrollbar) => scrollbar is { Size: < 0.999f };

    /// <summary>Forgets all heights and shows the rows anew. The uppermost index stays where it is.</summary>
    public void RefreshItems()
    {
        HeightCache.Clear();
        _awaitingData.Clear();
        Layout.Clear();
        ApplyHeight(shift: _listItems.Reset());
        UpdateItems();
    }

    /// <summary>Makes views for what came into sight, and gives up those that went out of it.</summary>
    public void UpdateItems()
    {
        if (!CanUpdate || _listItems.Count == 0)
        {
            return;
        }

        // One row at a time, because its real height decides how many more are needed.
        var anchor = GetAnchor();
        while (_listItems.Update(GetVisibleRange(), anchor) is { } row)
        {
            if (row.Item.View?.GetComponent<BindingTarget>() is { DataContext: null })
            {
                _awaitingData[row.Item.View] = row;
            }
            else
            {
                Measure(row);
            }
        }

        Layout.UpdateItems(_listItems.VisibleItems, _listItems.FirstTop);
    }

    protected override void StartInternal()
    {
        base.StartInternal();
        ScrollRect.Scrolled += _ => UpdateItems();
        Disposables.Add(Layout.LayoutUpdated.Subscribe(UpdateScrollView));
        UpdateItems();
    }

    protected override void OnEnableInternal()
    {
        base.OnEnableInternal();
        _forceUpdateItems = true;
    }

    protected override void LateUpdate()
    {
        if (_forceUpdateItems)
        {
            _forceUpdateItems = false;
            UpdateItems();
        }
    }

    protected override void OnViewCreated(QuarnObject view)
    {
        base.OnViewCreated(view);
        view.GetComponent<BindingTarget>()?.DataContextChanged.Subscribe(() =>
        {
            if (_awaitingData.Remove(view, out var row))
            {
                Measure(row);
                UpdateItems();
            }
        });
    }

    /// <summary>Another source begins at its first row.</summary>
    protected override void OnItemsChanged()
    {
        if (this.Exists())
        {
            ScrollRect.VerticalNormalizedPosition = 1;
            _listItems.Rewind();
            base.OnItemsChanged();
        }
    }

    protected override void OnItemsUpdated()
    {
        base.OnItemsUpdated();
        RefreshItems();
    }

    /// <summary>Only what is seen gets a view.</summary>
    protected override void OnItemAdded(object element)
    {
    }

    protected override void ClearItemViews()
    {
        base.ClearItemViews();
        ScrollRect.StopMovement();

        // With a source, the update of the items follows.
        if (ItemsSource is null)
        {
            RefreshItems();
        }
    }

    private VisibleIndexRange GetVisibleRange()
    {
        var top = Position - Layout.Padding.Top;
        return _listItems.GetVisibleIndexRange(top - Margin, top + ViewHeight + Margin);
    }

    /// <summary>The row that keeps its place on the screen while others turn out higher or lower than was thought.</summary>
    private int GetAnchor()
    {
        if (Position <= 0)
        {
            return 0;
        }

        var range = GetVisibleRange();
        var isAtEnd = Position > ScrollRoom - 1;
        return isAtEnd ? _listItems.Count : range is { IsFront: true, IsReset: false } ? range.PrevMin : range.Min;
    }

    private void Measure(VirtualizingItemInfo row)
    {
        var growth = _listItems.SetHeight(row.Item.Index, Layout.Measure(row.Item));
        ApplyHeight(shift: row.IsFrontIndex == true ? growth : 0);
    }

    /// <summary>A row may change its height while it is shown.</summary>
    private void UpdateScrollView(IndexedItem<float>[] heights)
    {
        foreach (var (height, index) in heights.ExceptBy(_awaitingData.Values.Select(static x => x.Item.Index), static x => x.Index))
        {
            _forceUpdateItems |= _listItems.SetHeight(index, height) != 0;
        }

        ApplyHeight(shift: 0);
    }

    private void ApplyHeight(float shift)
    {
        var (position, former, height) = (Position, RectTransform.Height, _listItems.TotalHeight + Layout.Padding.Vertical);
        RectTransform.SetSize(Axis.Vertical, height);
        LayoutElement.Height = new(Minimum: height);
        ScrollRect.Shift(new(0, Math.Clamp(position + shift, 0, ScrollRoom) - position));
        if (RectTransform.Height != former)
        {
            _scrollRectContentSizeChanged.OnNext();
        }
    }
}
