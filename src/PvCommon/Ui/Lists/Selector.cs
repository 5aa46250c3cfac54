using System.Collections.Specialized;
using System.Reactive.Subjects;
using GeneratedCommon.Data;
using PvCommon.Inventories;
using Quarn;

namespace PvCommon.UI.Controls;

/// <summary>A list whose elements can be clicked, held and selected. A new source begins without a selection.</summary>
public class Selector : ItemsControl
{
    public const int DoubleClickThresholdmilliSec = 500;

    private readonly Subject<SelectionChangedEventPattern> _selectionChanged = new();
    private readonly Subject<ViewCreatedEventPattern> _viewCreated = new();
    private readonly Subject<ItemEventPattern> _itemClicked = new();
    private readonly Subject<ItemEventPattern> _itemHeld = new();
    private readonly Subject<ItemEventPattern> _itemDoubleClicked = new();
    private DateTime _lastClickedTime;
    private IBindingTarget? _lastClickedTarget;

    public Selector() => SelectedItems.CollectionChanged += OnSelectedItemsChanged;

    public ItemsSelectionMode SelectionMode { get; set; }

    /// <summary>Whether a long press holds an element instead of clicking it.</summary>
    public bool IsHoldEnabled { get; init; }

    public bool IsDoubleClickEnabled { get; init; }

    /// <summary>The first selected element.</summary>
    public object? SelectedItem
    {
        get => SelectedItems.FirstOrDefault();
        set
        {
            if (value is null)
            {
                SelectedItems.RemoveAll();
            }
            else if (SelectedItem?.Equals(value) != true)
            {
                RequireInSource(value);
                if (SelectedItems.Count == 0)
                {
                    SelectedItems.Add(value);
                }
                else
                {
                    SelectedItems[0] = value;
                }
            }
        }
    }

    public RangeObservableCollection<object> SelectedItems { get; } = [];

    public IObservable<SelectionChangedEventPattern> SelectionChanged => _selectionChanged;

    public IObservable<ViewCreatedEventPattern> ViewCreated => _viewCreated;

    /// <summary>Comes from the clicked item view.</summary>
    public IObservable<ItemEventPattern> ItemClicked => _itemClicked;

    /// <summary>Comes from this list, not from the held view.</summary>
    public IObservable<ItemEventPattern> ItemHeld => _itemHeld;

    /// <summary>Comes from the clicked item view.</summary>
    public IObservable<ItemEventPattern> ItemDoubleClicked => _itemDoubleClicked;

    public IEnumerable<IToggleContent> Toggles => Items.Select(static view => view.GetComponent<IToggleContent>()).OfType<IToggleContent>();

    /// <summary>Whether item views react to the player.</summary>
    protected virtual bool IsItemColliderEnabled => true;

    protected override void OnViewCreated(QuarnObject view)
    {
        base.OnViewCreated(view);
        _viewCreated.OnNext(new ViewCreatedEventPattern(this, view));
        if (!IsItemColliderEnabled)
        {
            return;
        }

        foreach (var graphic in view.GetComponents<Graphic>())
        {
            graphic.ReceivesPointer = true;
        }

        foreach (var item in view.GetComponents<IView>().ToArray())
        {
            if (item is IBindingTarget target)
            {
                (IsHoldEnabled ? item.ShortClick : item.Click).Subscribe(_ => OnItemViewClick(target));
                if (IsHoldEnabled)
                {
                    item.Hold.Subscribe(_ => OnItemViewHeld(target));
                }
            }

            if (item is IToggleContent toggle)
            {
                item.Click.Subscribe(_ => TurnOthersOff(toggle));
            }
        }
    }

    protected override void OnItemsChanged()
    {
        SelectedItems.Clear();
        base.OnItemsChanged();
    }

    protected override void ClearItemViews()
    {
        SelectedItems.RemoveAll();
        base.ClearItemViews();
    }

    protected override void OnItemRemoved(object element)
    {
        base.OnItemRemoved(element);
        SelectedItems.Remove(element);
    }

    protected override void OnItemReplaced(IIdentifiable element)
    {
        base.OnItemReplaced(element);
        if (SelectedItems.OfType<IIdentifiable>().FirstOrDefault(selected => selected.Id == element.Id) is { } former)
        {
            SelectedItems.Remove(former);
        }
    }

    protected override void OnDestroyInternal()
    {
        SelectedItems.CollectionChanged -= OnSelectedItemsChanged;
        base.OnDestroyInternal();
    }

    private void OnSelectedItemsChanged(object? sender, NotifyCollectionChangedEventArgs e)
    {
        foreach (var item in e.NewItems ?? Array.Empty<object>())
        {
            RequireInSource(item);
        }

        _selectionChanged.OnNext(new SelectionChangedEventPattern(this, e.NewItems, e.OldItems));
    }

    private void RequireInSource(object? item)
    {
        if (ItemsSource?.Contains(item) != true)
        {
            throw new ArgumentException("Selected value does not contain ItemsSource.");
        }
    }

    private void OnItemViewHeld(IBindingTarget view)
    {
        if (view.DataContext is { } element)
        {
            _itemHeld.OnNext(new ItemEventPattern(this, element));
        }
    }

    private void OnItemViewClick(IBindingTarget view)
    {
        if (view.DataContext is not { } element)
        {
            return;
        }

        var now = Time.Now;
        if (IsDoubleClickEnabled
            && view == _lastClickedTarget
            && (now - _lastClickedTime).TotalMilliseconds < DoubleClickThresholdmilliSec)
        {
            _itemDoubleClicked.OnNext(new ItemEventPattern(view, element));
            _lastClickedTime = DateTime.MinValue;
            return;
        }

        _itemClicked.OnNext(new ItemEventPattern(view, element));
        _lastClickedTime = now;
        _lastClickedTarget = view;

        // Whoever handled the click may have taken the element out of the list, or closed it.
        if (ItemsSource?.Contains(element) != true)
        {
            return;
        }

        if (SelectionMode == ItemsSelectionMode.Single)
        {
            SelectedItem = element;
        }
        else if (SelectionMode == ItemsSelectionMode.Multiple && !SelectedItems.Remove(element))
        {
            SelectedItems.Add(element);
        }

        if (SelectableItemsSource is { } source)
        {
            source.SelectedItem = element;
        }
    }

    /// <summary>Toggles of a single selection work like radio buttons, unless the source itself leads them.</summary>
    private void TurnOthersOff(IToggleContent clicked)
    {
        if (SelectionMode == ItemsSelectionMode.Single && SelectableItemsSource is null)
        {
            foreach (var toggle in Toggles.Where(toggle => toggle != clicked))
            {
                toggle.IsOn = false;
            }
        }
    }
}
