/*
 * Adapts an inventory to the collection change events that list views listen to. Each handler gets
 * its own subscription to the inventory, whose changes Translate turns into collection arguments.
 * The subscriptions are kept by handler, so that removing a handler disposes the matching one. An
 * index here is an item's key, not its place in the order of Items.
 */
using System.Collections.Specialized;
using PvCommon.Collections;
using PvCommon.Inventories;

namespace PvCommon.ComponentModel.Inventories;

/// <summary>An inventory as a list whose positions are the items' int keys.</summary>
public sealed class InventoryAsObservable<T>(INotifyItemChangedInventory<T> inventory) : ReadOnlyListView<T>, INotifyCollectionChanged
    where T : class, IIdentifiable
{
    /// <summary>
    /// Delegates compare by target and method, so a newly made delegate for the same method still
    /// finds its entry.
    /// </summary>
    private readonly Dictionary<NotifyCollectionChangedEventHandler, IDisposable> _subscriptions = [];

    /// <summary>A handler that is added twice is called once.</summary>
    public event NotifyCollectionChangedEventHandler? CollectionChanged
    {
        add
        {
            if (value != null && !_subscriptions.ContainsKey(value))
            {
                // Actions that Translate does not know become null and are dropped before the
                // handler. The handler gets this list as the sender, not the inventory.
                _subscriptions[value] = inventory.Changed.Select(Translate).Where(static e => e != null).Subscribe(e => value(this, e!));
            }
        }

        remove
        {
            if (value != null && _subscriptions.Remove(value, out var subscription))
            {
                subscription.Dispose();
            }
        }
    }

    protected override IEnumerable<T> Items => inventory.Items;

    /// <summary>
    /// Compares by reference, so an equal but different object does not count as contained.
    /// </summary>
    public override bool Contains(T item) => Items.Any(x => ReferenceEquals(x, item));

    protected override T? GetItem(int index) => inventory.GetItem(new(index));

    /// <summary>
    /// An update is told as a replacement: for key 7, the new item replaces the first old item, or
    /// null if there is none, at index 7. A reset carries neither items nor an index.
    /// </summary>
    private static NotifyCollectionChangedEventArgs? Translate(IInventoryItemChangedArg<T> args) => args.Action switch
    {
        InventoryItemChangedAction.Add => new(NotifyCollectionChangedAction.Add, args.Item, args.GetId().AsInt()),
        InventoryItemChangedAction.Remove => new(NotifyCollectionChangedAction.Remove, args.Item, args.GetId().AsInt()),
        InventoryItemChangedAction.Update => new(NotifyCollectionChangedAction.Replace, args.Item, args.OldItems?.FirstOrDefault(), args.GetId().AsInt()),
        InventoryItemChangedAction.Reset => new(NotifyCollectionChangedAction.Reset),
        _ => null,
    };
}
