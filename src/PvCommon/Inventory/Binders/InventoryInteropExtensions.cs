/*
 * Binds a list to the changes of an inventory, in two families. The overloads that extend the
 * inventory all end in the first Bind, where an OrderedBinding applies each change. Those that
 * extend the list take an ObservableBinder, and the private Apply translates each change into
 * calls on it. Both clear the list, fill it from the initial items and then subscribe, so the
 * first change meets a filled list. The caller must keep the returned object, as disposing it is
 * the way to end the binding.
 */
using System.Reactive.Disposables;
using PvCommon.Collections;
using PvCommon.Inventories;

namespace PvCommon.ComponentModel.Inventories;

/// <summary>Shows inventories as lists. A list stays as it is when its binding is disposed.</summary>
public static class InventoryInteropExtensions
{
    /// <summary>
    /// Gives a view that reads the inventory itself; no items are copied.
    /// </summary>
    public static InventoryAsObservable<T> AsObservableCollection<T>(this INotifyItemChangedInventory<T> inventory)
        where T : class, IIdentifiable => new(inventory);

    /// <summary>Keeps the list sorted and at most <paramref name="max"/> long. Entries of removed items are disposed.</summary>
    public static IDisposable Bind<TSource, TTarget, TOrder>(
        this INotifyItemChanged<TSource> inventory, IEnumerable<TSource>? initialItems, IList<TTarget> collection,
        Func<TSource, TTarget?, TTarget> selector, Func<TSource, TOrder> sourceToOrderSelector, Func<TTarget, TOrder> targetToOrderSelector,
        IComparer<TOrder>? comparer = null, int max = int.MaxValue, bool removeFirst = false)
        where TSource : IIdentifiable
    {
        // Passing Invoke converts each Func to the delegate type that Selector.Create expects.
        // Without a comparer the natural order of TOrder is used, which throws on comparison if
        // TOrder has none.
        var rules = Selector.Create<TSource, TTarget, TOrder>(
            selector.Invoke, sourceToOrderSelector.Invoke, targetToOrderSelector.Invoke, comparer ?? Comparer<TOrder>.Default);
        var binding = new OrderedBinding<TSource, TTarget>(collection, rules, max, removeFirst);
        // Whatever the list held before is taken out, and is not disposed here.
        collection.Clear();
        // The binding that applies later changes also makes the first entries, so both go by the
        // same rules and limit.
        collection.AddRange(initialItems is null ? null : binding.Select(initialItems));
        // Entries still in the list are not disposed with this subscription, unlike in the
        // overloads that take a binder.
        return inventory.Changed.Subscribe(binding.Apply);
    }

    /// <summary>
    /// Lets a caller give a limit without a comparer; the null passed on selects the default order
    /// of TOrder.
    /// </summary>
    public static IDisposable Bind<TSource, TTarget, TOrder>(
        this INotifyItemChanged<TSource> inventory, IEnumerable<TSource>? initialItems, IList<TTarget> collection,
        Func<TSource, TTarget?, TTarget> selector, Func<TSource, TOrder> sourceToOrderSelector, Func<TTarget, TOrder> targetToOrderSelector,
        int max, bool removeFirst = false)
        where TSource : IIdentifiable
        where TOrder : IComparable<TOrder> =>
        inventory.Bind(initialItems, collection, selector, sourceToOrderSelector, targetToOrderSelector, null, max, removeFirst);

    /// <summary>
    /// Starts from the inventory's present items. The wrapped selector ignores the old entry, so
    /// the caller's function is not told what an update replaces.
    /// </summary>
    public static IDisposable Bind<TSource, TTarget, TOrder>(
        this INotifyItemChangedInventory<TSource> inventory, IList<TTarget> collection,
        Func<TSource, TTarget> selector, Func<TSource, TOrder> sourceToOrderSelector, Func<TTarget, TOrder> targetToOrderSelector,
        IComparer<TOrder>? comparer = null, int max = int.MaxValue, bool removeFirst = false)
        where TSource : IIdentifiable
        where TOrder : IComparable<TOrder> =>
        inventory.Bind(inventory.Items, collection, (x, _) => selector(x), sourceToOrderSelector, targetToOrderSelector, comparer, max, removeFirst);

    /// <summary>
    /// Items and entries are both ordered by Id, so the selector must give each entry the id of its
    /// item; otherwise the two do not compare equal and the entry is not found again.
    /// </summary>
    public static IDisposable Bind<TSource, TTarget>(
        this INotifyItemChanged<TSource> inventory, IEnumerable<TSource>? initialItems, IList<TTarget> collection, Func<TSource, TTarget> selector,
        IComparer<Identity>? idComparer = null, int max = int.MaxValue, bool removeFirst = false)
        where TSource : IIdentifiable
        where TTarget : IIdentifiable =>
        inventory.Bind(initialItems, collection, (x, _) => selector(x), static x => x.Id, static x => x.Id, idComparer, max, removeFirst);

    /// <summary>
    /// The items themselves become the entries, so both sides have the same id without further
    /// care.
    /// </summary>
    public static IDisposable Bind<TSource>(
        this INotifyItemChanged<TSource> inventory, IEnumerable<TSource>? initialItems, IList<TSource> collection,
        IComparer<Identity>? idComparer = null, int max = int.MaxValue, bool removeFirst = false)
        where TSource : IIdentifiable => inventory.Bind(initialItems, collection, static x => x, idComparer, max, removeFirst);

    /// <summary>
    /// Takes the initial items from the inventory, then orders by id as the overload it calls.
    /// </summary>
    public static IDisposable Bind<TSource, TTarget>(
        this INotifyItemChangedInventory<TSource> inventory, IList<TTarget> collection, Func<TSource, TTarget> selector,
        IComparer<Identity>? idComparer = null, int max = int.MaxValue, bool removeFirst = false)
        where TSource : IIdentifiable
        where TTarget : IIdentifiable => inventory.Bind(inventory.Items, collection, selector, idComparer, max, removeFirst);

    /// <summary>
    /// The selector also gets the old entry, if there is one, and may return it again instead of
    /// making a new one.
    /// </summary>
    public static IDisposable Bind<TSource, TTarget>(
        this INotifyItemChangedInventory<TSource> inventory, IList<TTarget> collection, Func<TSource, TTarget?, TTarget> selector,
        IComparer<Identity>? idComparer = null, int max = int.MaxValue, bool removeFirst = false)
        where TSource : IIdentifiable
        where TTarget : IIdentifiable =>
        inventory.Bind(inventory.Items, collection, selector, static x => x.Id, static x => x.Id, idComparer, max, removeFirst);

    /// <summary>
    /// Shows the inventory's own items in the order of their ids, beginning with the present ones.
    /// </summary>
    public static IDisposable Bind<TSource>(
        this INotifyItemChangedInventory<TSource> inventory, IList<TSource> collection,
        IComparer<Identity>? idComparer = null, int max = int.MaxValue, bool removeFirst = false)
        where TSource : IIdentifiable => inventory.Bind(inventory.Items, collection, idComparer, max, removeFirst);

    /// <summary>Keeps the list by the binder's rules. Disposing the binding disposes the entries that are left.</summary>
    public static IDisposable Bind<TSource, TTarget>(
        this IList<TTarget> collection, INotifyItemChanged<TSource> inventory, IEnumerable<TSource>? initialItems, ObservableBinder<TSource, TTarget> binder)
        where TSource : IIdentifiable
    {
        collection.Clear();
        collection.AddRange(binder.Select(initialItems));
        // The subscription comes first so that it ends before the entries are disposed, and later
        // changes no longer reach the list. The entries are looked up at disposal, so it covers
        // those present then, not those of the first filling.
        return new CompositeDisposable(inventory.Changed.Subscribe(args => Apply(args, collection, binder)), Disposable.Create(collection.DisposeEntries));
    }

    /// <summary>
    /// Passes null as the initial items, so what the inventory holds at this time is not read.
    /// </summary>
    public static IDisposable Bind<TSource, TTarget>(
        this IList<TTarget> collection, INotifyItemChanged<TSource> inventory, ObservableBinder<TSource, TTarget> binder)
        where TSource : IIdentifiable => collection.Bind(inventory, null, binder);

    /// <summary>
    /// Begins with the items that the inventory holds at the time of the call.
    /// </summary>
    public static IDisposable Bind<TSource, TTarget>(
        this IList<TTarget> collection, INotifyItemChangedInventory<TSource> inventory, ObservableBinder<TSource, TTarget> binder)
        where TSource : IIdentifiable => collection.Bind(inventory, inventory.Items, binder);

    /// <summary>
    /// OfType skips nulls and entries that are not disposable. The entries stay in the list, and
    /// disposing one must not change the list, which is being enumerated.
    /// </summary>
    internal static void DisposeEntries<TTarget>(this IList<TTarget> collection)
    {
        foreach (var entry in collection.OfType<IDisposable>())
        {
            entry.Dispose();
        }
    }

    /// <summary>
    /// Leaves finding and placing entries to the binder, and itself sees to the length limit and to
    /// items that change their order.
    /// </summary>
    private static void Apply<TSource, TTarget>(IInventoryItemChangedArg<TSource> args, IList<TTarget> collection, ObservableBinder<TSource, TTarget> binder)
    {
        switch (args.Action)
        {
            case InventoryItemChangedAction.Add:
                binder.AddOrUpdate(collection, args.Item!);
                // An add brings at most one entry more, so taking out one restores the limit. With
                // Max 3 and four entries, index 0 goes if RemoveFirst is set, otherwise index 3,
                // which can be the entry just added.
                if (collection.Count > binder.Max)
                {
                    collection.RemoveAt(binder.RemoveFirst ? 0 : collection.Count - 1);
                }

                break;
            // The id is preferred when there is one, because such a removal need not carry the
            // item.
            case InventoryItemChangedAction.Remove when args.Id.HasValue:
                binder.Remove(collection, args.Id);
                break;
            case InventoryItemChangedAction.Remove:
                binder.Remove(collection, args.Item!);
                break;
            case InventoryItemChangedAction.Update:
                // An item that has changed its place in the order would otherwise be shown twice.
                foreach (var old in args.OldItems?.Where(x => binder.Selector.Comparer.Compare(x, args.Item) != 0) ?? [])
                {
                    // Searches with the old state, because the entry still lies where the old
                    // order put it. An item that goes from 10 to 20 is removed at 10 and then
                    // added at 20; one that stays at 10 skips this step and goes straight to
                    // AddOrUpdate.
                    binder.Remove(collection, old);
                }

                binder.AddOrUpdate(collection, args.Item!);
                break;
            case InventoryItemChangedAction.Reset:
                binder.Reset(collection, args.AllItems);
                break;
        }
    }
}
