/*
 * Builds holders from up to three parts: a getter for the present value, a stream of updates and a
 * stream of removals. The holder's constructor runs the getter once, and each read of its Item
 * runs it again, so getters must bear repeated calls. Overloads that take numbers or an item turn
 * them into a key and end in the overload for Identity. Selecting and merging wrap the values of
 * other holders in the same way.
 */
using System.Reactive.Disposables;
using GeneratedCommon.Perf.Serialization;

namespace PvCommon.Inventories;

/// <summary>Makes values that follow an item, a condition, or other values.</summary>
public static partial class InventoryItemHolder
{
    /// <summary>
    /// Events for other keys are filtered out here, while a read looks the key up in the inventory
    /// anew.
    /// </summary>
    public static InventoryItemHolder<T> GetItemHolder<T>(this INotifyItemChangedInventory<T> inventory, Identity id)
        where T : IIdentifiable => new(
            () => inventory.GetItem(id),
            inventory.ItemUpdated().Where(item => item.Id == id),
            inventory.ItemRemoved().Where(item => item.Id == id));

    /// <summary>
    /// A null id gives no holder at all, not an empty one, so callers must check the result.
    /// </summary>
    public static InventoryItemHolder<T>? GetItemHolder<T>(this INotifyItemChangedInventory<T> inventory, int? id)
        where T : IIdentifiable => id is { } key ? inventory.GetItemHolder(key.ToIdentity()) : null;

    public static InventoryItemHolder<T>? GetItemHolder<T>(this INotifyItemChangedInventory<T> inventory, long? id)
        where T : IIdentifiable => id is { } key ? inventory.GetItemHolder(key.ToIdentity()) : null;

    /// <summary>
    /// Only the item's key is kept: the value read later is whatever the inventory then holds under
    /// it, which may be another object.
    /// </summary>
    public static InventoryItemHolder<T> GetItemHolder<T>(this INotifyItemChangedInventory<T> inventory, T item)
        where T : IIdentifiable => inventory.GetItemHolder(item.Id);

    /// <summary>Follows the item that fitted the condition last.</summary>
    public static InventoryItemHolder<T> GetItemHolder<T>(this INotifyItemChangedInventory<T> inventory, Func<T, bool> predicate)
        where T : IIdentifiable => inventory.GetItemHolder(predicate, item => item);

    public static InventoryItemHolder<T2> GetItemHolder<T, T2>(
        this INotifyItemChangedInventory<T> inventory, Func<T, bool> predicate, Func<T, T2> selector)
        where T : IIdentifiable
    {
        // The getter and both streams share this hook. The constructor runs the getter at once, so
        // the hook knows the first fitting item before any event. Say 3 fits first and, with an
        // observer subscribed, an update of 7 fits too: the key becomes 7, so a removal of 3 is
        // passed over and one of 7 is told. Reading Item sets the key to the first item that fits
        // at that moment.
        var hook = new HookedPredicate<T>(predicate);
        return new(
            () => inventory.Items.Where(hook.Check).Take(1).Select(selector).FirstOrDefault(),
            inventory.ItemUpdated().Where(hook.Check).Select(selector),
            inventory.ItemRemoved().Where(item => hook.IdCheck(item.Id)));
    }

    /// <summary>A value that never changes.</summary>
    public static InventoryItemHolder<T> GetItemHolder<T>(T value) => new(() => value);

    /// <summary>A value that is computed anew at every change of an inventory.</summary>
    public static InventoryItemHolder<TResult> GetItemHolder<T, TResult>(
        this INotifyItemChangedInventory<T> inventory, Func<TResult> getCurrent)
        where T : IIdentifiable => new(getCurrent, inventory.Changed.Select(_ => getCurrent()));

    /// <summary>
    /// Only updates compute the value anew; a removal tells the last cached value instead. The cast
    /// may give null, which changes nothing, because the holder uses a removal only as a signal.
    /// </summary>
    public static InventoryItemHolder<TResult> GetItemHolder<T, TResult>(
        this INotifyItemChangedItem<T> source, Func<TResult> getCurrent) =>
        new(getCurrent, source.ItemUpdated().Select(_ => getCurrent()), source.ItemRemoved().Select(item => item as IIdentifiable));

    /// <summary>
    /// The selector must accept the default value, since the getter hands it the source's Item even
    /// when that is empty. It isn't run for a removal.
    /// </summary>
    public static InventoryItemHolder<TResult> Select<T, TResult>(
        this INotifyItemChangedItem<T> source, Func<T?, TResult> selector) =>
        new(() => selector(source.Item), source.ItemUpdated().Select(selector), source.ItemRemoved().Select(item => item as IIdentifiable));

    /// <summary>As <see cref="Select"/>, but reading the value runs the selector only when the source's value is another one.</summary>
    public static InventoryItemHolder<TResult> CachedSelect<T, TResult>(
        this INotifyItemChangedItem<T> source, Func<T?, TResult> selector)
    {
        var previous = source.Item;
        var selected = selector(previous);
        return new(
            () =>
            {
                var current = source.Item;
                // With no previous value the left side is null, not true, so the selector runs at
                // each read until a value appears. Otherwise Equals decides: an item changed in
                // place normally equals itself and keeps the earlier result.
                if (previous?.Equals(current) != true)
                {
                    (previous, selected) = (current, selector(current));
                }

                return selected;
            },
            source.ItemUpdated().Select(selector),
            source.ItemRemoved().Select(item => item as IIdentifiable));
    }

    /// <summary>
    /// Each side takes its own value from the change argument and the other's from its Item. With
    /// no removal stream given, a removal on either side is told as an update too.
    /// </summary>
    public static InventoryItemHolder<TResult> Merge<T1, T2, TResult>(
        this INotifyItemChangedItem<T1> source1, INotifyItemChangedItem<T2> source2, Func<T1?, T2?, TResult> selector) =>
        new(
            () => selector(source1.Item, source2.Item),
            LastingStream.Create<TResult>(observer => StableCompositeDisposable.Create(
                source1.Changed.Subscribe(arg => observer.OnNext(selector(arg.Item, source2.Item))),
                source2.Changed.Subscribe(arg => observer.OnNext(selector(source1.Item, arg.Item))))));

    /// <summary>Follows a part of a bindable, and tells each new observer of it at once. An absent value is a removal.</summary>
    public static InventoryItemHolder<T> GetItemHolder<TThis, T>(this HierarchicalObservable<TThis, T?> part)
        where TThis : HierarchicalBindableBase<TThis>
        where T : class => new(
        () => part.Value,
        part.Where(static value => value is not null).Select(static value => value!),
        part.Where(static value => value is null).Select(static IIdentifiable? (_) => null));

    /// <summary>Follows a part of a bindable, and tells each new observer of it at once.</summary>
    public static InventoryItemHolder<T> GetItemHolderForStruct<TThis, T>(this HierarchicalObservable<TThis, T> part)
        where TThis : HierarchicalBindableBase<TThis>
        where T : struct => new(() => part.Value, part);

    /// <summary>One holder for each present item, made anew on every walk.</summary>
    public static IEnumerable<InventoryItemHolder<T>> GetItemHolders<T>(this INotifyItemChangedInventory<T> inventory)
        where T : IIdentifiable => inventory.Items.Select(inventory.GetItemHolder);

    /// <summary>One holder for each key; an empty key gets one that stays empty.</summary>
    public static IReadOnlyList<InventoryItemHolder<T>> GetItemHolders<T>(
        this INotifyItemChangedInventory<T> inventory, IEnumerable<Identity>? ids)
        where T : IIdentifiable =>
        [.. (ids ?? []).Select(id => id.HasValue ? inventory.GetItemHolder(id) : new InventoryItemHolder<T>(() => default))];

    /// <summary>
    /// A null list stays null here and becomes an empty list in the overload for keys.
    /// </summary>
    public static IReadOnlyList<InventoryItemHolder<T>> GetItemHolders<T>(this INotifyItemChangedInventory<T> inventory, IEnumerable<int>? ids)
        where T : IIdentifiable => inventory.GetItemHolders(ids?.Select(id => id.ToIdentity()));

    public static IReadOnlyList<InventoryItemHolder<T>> GetItemHolders<T>(this INotifyItemChangedInventory<T> inventory, IEnumerable<long>? ids)
        where T : IIdentifiable => inventory.GetItemHolders(ids?.Select(id => id.ToIdentity()));

    public static IReadOnlyList<InventoryItemHolder<T>> GetItemHolders<T>(this INotifyItemChangedInventory<T> inventory, IEnumerable<int?>? ids)
        where T : IIdentifiable => inventory.GetItemHolders(ids?.Select(id => id.ToIdentity()));

    public static IReadOnlyList<InventoryItemHolder<T>> GetItemHolders<T>(this INotifyItemChangedInventory<T> inventory, IEnumerable<long?>? ids)
        where T : IIdentifiable => inventory.GetItemHolders(ids?.Select(id => id.ToIdentity()));
}
