/*
 * Mirrors an inventory into a holder of containers. The constructor subscribes to the inventory
 * and fills the holder through Reset; later changes arrive in OnInventoryChanged, which picks Add,
 * Update, Remove or Reset. Each item has an entry in the holder and one in the subscription table
 * under the same int key, and the two must change together. Property changes bypass the inventory
 * and go straight from the item to the update action.
 */
using System.ComponentModel;
using GeneratedCommon.Data;

namespace PvCommon.Inventories.Bindings;

/// <summary>Keeps one container, such as a view, for each item of an inventory with int keys, and tells it of the item's changes.</summary>
public sealed class DataBinder<TItem, TItemContainer> : IDisposable
    where TItem : IIdentifiable
{
    /// <summary>
    /// Has a key for each held item, with null as the value when the item does not implement
    /// INotifyPropertyChanged. Reset relies on the keys to know which items are present.
    /// </summary>
    private readonly Dictionary<int, IDisposable?> _propertySubscriptions = [];
    private readonly IItemsHolder<TItemContainer> _itemsHolder;
    private readonly CreateFunc<TItem, TItemContainer> _create;
    private readonly UpdateAction<TItem, TItemContainer> _update;
    private readonly Action? _begin;
    private readonly Action? _end;
    private readonly IDisposable _subscription;

    /// <summary>The last two actions bracket the first filling and every reset.</summary>
    public DataBinder(
        INotifyItemChangedInventory<TItem> items, IItemsHolder<TItemContainer> itemsHolder, CreateFunc<TItem, TItemContainer> create,
        UpdateAction<TItem, TItemContainer> update, Action? beginUpdate = null, Action? endUpdate = null)
    {
        (_itemsHolder, _create, _update, _begin, _end) = (itemsHolder, create, update, beginUpdate, endUpdate);
        _subscription = items.Changed.Subscribe(OnInventoryChanged);
        // Copied to a list because Reset goes through the items twice.
        Reset([.. items.Items]);
    }

    /// <summary>Disposes the holder, but not the containers in it.</summary>
    public void Dispose()
    {
        foreach (var subscription in _propertySubscriptions.Values)
        {
            subscription?.Dispose();
        }

        _subscription.Dispose();
        (_itemsHolder as IDisposable)?.Dispose();
    }

    private void OnInventoryChanged(IInventoryItemChangedArg<TItem> args)
    {
        switch (args.Action)
        {
            case InventoryItemChangedAction.Add:
                Add(args.Item!);
                break;
            case InventoryItemChangedAction.Remove:
                // A removal may carry only the id, so the item is read only when there is no id.
                Remove((args.Id.HasValue ? args.Id : args.Item!.Id).AsInt());
                break;
            case InventoryItemChangedAction.Update:
                Update(args.Item!);
                break;
            case InventoryItemChangedAction.Reset:
                // A reset without items removes every container.
                Reset([.. args.AllItems ?? []]);
                break;
        }
    }

    private void Add(TItem item)
    {
        var container = _create(item);
        // The container gets its data before the holder gets the container. The null name means
        // that all of the data is new.
        _update(item, null, container);
        _itemsHolder.Add(item.Id.AsInt(), container);
        _propertySubscriptions.Add(item.Id.AsInt(), SubscribePropertyChanged(item, container));
    }

    /// <summary>
    /// Reuses the container made for this id. The id must be present, since reading the
    /// subscription table throws for an unknown key.
    /// </summary>
    private void Update(TItem item)
    {
        var id = item.Id.AsInt();
        var container = _itemsHolder[id];

        // The item may be another object now, and the old one must not write to the container any more.
        _propertySubscriptions[id]?.Dispose();
        _propertySubscriptions[id] = SubscribePropertyChanged(item, container);
        _update(item, null, container);
    }

    private void Remove(int id)
    {
        (_itemsHolder[id] as IDisposable)?.Dispose();
        _itemsHolder.Remove(id);
        _propertySubscriptions[id]?.Dispose();
        _propertySubscriptions.Remove(id);
    }

    private void Reset(List<TItem> items)
    {
        _begin?.Invoke();
        try
        {
            // With keys 1, 2 and 3 present and items 2, 3 and 4 given, only 1 is gone: 2 and 3 are
            // updated and keep their containers, 4 is added, then 1 is removed. ToList is needed
            // because Except is lazy and would otherwise read the keys while they change.
            var gone = _propertySubscriptions.Keys.Except(items.Select(static x => x.Id.AsInt())).ToList();
            foreach (var item in items)
            {
                // Looked up anew for each item, so an id that occurs twice in the list is added
                // once and then updated.
                Action<TItem> show = _propertySubscriptions.ContainsKey(item.Id.AsInt()) ? Update : Add;
                show(item);
            }

            gone.ForEach(Remove);
        }
        finally
        {
            // Runs even if an item's callback throws, so that a started update is also ended.
            _end?.Invoke();
        }
    }

    /// <summary>
    /// The sender is cast to TItem, so an item must raise the event with itself as the sender.
    /// </summary>
    private PropertyChangedSubscription? SubscribePropertyChanged(TItem item, TItemContainer container) =>
        (item as INotifyPropertyChanged)?.Subscribe((sender, e) => _update((TItem)sender!, e.PropertyName, container));
}
