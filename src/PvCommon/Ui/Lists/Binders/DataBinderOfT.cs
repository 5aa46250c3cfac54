/*
 * Keeps three sequences in step by index: the source, the holder's containers and the property
 * subscriptions. The constructor inserts the elements that are there and then listens to the
 * source, if it reports changes. Collection changes pass through OnCollectionChanged to Insert,
 * Remove or Replace, inside one Batch. An element's own property changes go from its subscription
 * straight to Refresh, outside a batch.
 */
using System.Collections.Specialized;
using System.ComponentModel;
using GeneratedCommon.Data;

namespace UIData;

/// <summary>Keeps one container, such as a view, for each element of a list, and tells it of the element's changes.</summary>
public sealed class DataBinder<TItem, TItemContainer> : IDisposable
{
    /// <summary>
    /// Entry i belongs to container i. An element that reports no changes has a null entry, so that
    /// the indexes still match.
    /// </summary>
    private readonly List<IDisposable?> _propertySubscriptions = [];
    private readonly IEnumerable<TItem> _items;
    private readonly IItemsHolder<TItemContainer> _itemsHolder;
    private readonly CreateFunc<TItem, TItemContainer> _create;
    private readonly UpdateAction<TItem, TItemContainer> _update;
    private readonly Action? _begin;
    private readonly Action? _end;

    /// <summary>The last two actions bracket every batch of changes.</summary>
    public DataBinder(
        IEnumerable<TItem> items, IItemsHolder<TItemContainer> itemsHolder, CreateFunc<TItem, TItemContainer> create,
        UpdateAction<TItem, TItemContainer> update, Action? beginUpdate = null, Action? endUpdate = null)
    {
        (_items, _itemsHolder, _create, _update, _begin, _end) = (items, itemsHolder, create, update, beginUpdate, endUpdate);
        // An empty source runs neither the begin nor the end action.
        if (items.Any())
        {
            Batch(() => Insert(items, 0));
        }

        (items as INotifyCollectionChanged)?.CollectionChanged += OnCollectionChanged;
    }

    /// <summary>
    /// Reads the element from the source by its present index, and runs no begin or end action.
    /// </summary>
    public void Update(int index, string? propertyName = null) => Refresh(_items.ElementAt(index), index, propertyName);

    public void UpdateAll(string? propertyName = null) => Batch(() =>
    {
        foreach (var (index, item) in _items.Index())
        {
            Refresh(item, index, propertyName);
        }
    });

    /// <summary>Disposes the holder too.</summary>
    public void Dispose()
    {
        // The subscriptions end before the holder drops its containers, so that no later property
        // change is sent to one of those.
        _propertySubscriptions.ForEach(static x => x?.Dispose());
        (_items as INotifyCollectionChanged)?.CollectionChanged -= OnCollectionChanged;
        (_itemsHolder as IDisposable)?.Dispose();
    }

    private void Batch(Action change)
    {
        _begin?.Invoke();
        change();
        _end?.Invoke();
    }

    private void OnCollectionChanged(object? sender, NotifyCollectionChangedEventArgs e) => Batch(() =>
    {
        TItem[] oldItems = [.. e.OldItems?.Cast<TItem>() ?? []], newItems = [.. e.NewItems?.Cast<TItem>() ?? []];
        // An addition has only the old index at -1 and a removal only the new one, so both fall
        // through to the last branch.
        if (e is { OldStartingIndex: < 0, NewStartingIndex: < 0 })
        {
            // A reset, or a change of many elements that doesn't say where.
            Remove(0, _propertySubscriptions.Count);
            Insert(_items, 0);
        }
        else if (e.Action == NotifyCollectionChangedAction.Replace && oldItems.Length == newItems.Length)
        {
            // Containers stay where they are and only get the new elements.
            for (var i = 0; i < newItems.Length; i++)
            {
                Replace(oldItems[i], newItems[i], e.NewStartingIndex + i);
            }
        }
        else
        {
            // A moved element gets a new container, since a holder may destroy what is taken out of it.
            Remove(e.OldStartingIndex, oldItems.Length);
            // An addition has removed nothing above, and a removal inserts nothing here. When an
            // ObservableCollection moves an element from 1 to 4, it is taken out first, so 4 is
            // already its place in the shortened list.
            Insert(newItems, e.NewStartingIndex);
        }
    });

    private void Insert(IEnumerable<TItem> items, int index)
    {
        foreach (var item in items)
        {
            var container = _create(item, index);
            // The container is filled before the holder gets it. The default value as the old
            // element marks a first filling.
            _update(default, item, index, null, container);
            _itemsHolder.Insert(container, index);
            // The index rises only here, after the holder and the subscriptions have both used it:
            // two elements inserted at 2 land at 2 and 3.
            _propertySubscriptions.Insert(index++, SubscribePropertyChanged(item));
        }
    }

    private void Remove(int index, int count)
    {
        // The index stays the same because later entries move up: removing two at 3 takes out the
        // former 3 and 4.
        for (; count > 0; count--)
        {
            (_itemsHolder[index] as IDisposable)?.Dispose();
            _itemsHolder.RemoveAt(index);
            _propertySubscriptions[index]?.Dispose();
            _propertySubscriptions.RemoveAt(index);
        }
    }

    private void Replace(TItem oldItem, TItem newItem, int index)
    {
        _update(oldItem, newItem, index, null, _itemsHolder[index]);
        if (!Equals(oldItem, newItem))
        {
            _propertySubscriptions[index]?.Dispose();
            _propertySubscriptions[index] = SubscribePropertyChanged(newItem);
        }
    }

    /// <summary>
    /// Passing the element as both old and new tells the container that only its data has changed.
    /// </summary>
    private void Refresh(TItem item, int index, string? propertyName) => _update(item, item, index, propertyName, _itemsHolder[index]);

    private IDisposable? SubscribePropertyChanged(TItem item)
    {
        // The index is looked up at each change: elements before this one come and go.
        IDisposable? subscription = null;
        // The handler captures the variable and not its value, so it sees the subscription that is
        // assigned after Subscribe returns.
        return subscription = (item as INotifyPropertyChanged)?.Subscribe((sender, e) =>
        {
            // Finds nothing once the entry has left the list, and the change is then ignored.
            if (_propertySubscriptions.FindIndex(x => x == subscription) is >= 0 and var index)
            {
                Refresh((TItem)sender!, index, e.PropertyName);
            }
        });
    }
}
