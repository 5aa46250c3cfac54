/*
 * Wraps items, ids and lists in change arguments and hands them to IChangeable.Change, which does
 * the work. The disposable that comes back holds the telling of a deferred change, so callers that
 * defer must dispose of it for observers to hear.
 */
using System.Reactive.Disposables;
using GeneratedCommon.Common;

namespace PvCommon.Inventories;

/// <summary>Changes in one call.</summary>
public static class ChangeableExtensions
{
    /// <summary>
    /// DictionaryInventory ignores an item whose key is taken.
    /// </summary>
    public static ActionDisposable Add<T>(this IChangeable<T> x, T item, bool deferred = false) =>
        x.Change(InventoryItemChangedArg.Add(item), deferred);

    public static ActionDisposable Remove<T>(this IChangeable<T> x, T item, bool deferred = false) =>
        x.Change(InventoryItemChangedArg.Remove(item), deferred);

    public static ActionDisposable Remove<T>(this IChangeable<T> x, Identity id, bool deferred = false) =>
        x.Change(InventoryItemChangedArg.Remove<T>(id), deferred);

    /// <summary>
    /// DictionaryInventory adds the item, and reports an Add, if its key is unknown.
    /// </summary>
    public static ActionDisposable Update<T>(this IChangeable<T> x, T item, bool deferred = false) =>
        x.Change(InventoryItemChangedArg.Update(item), deferred);

    /// <summary>Leaves exactly this item, or nothing.</summary>
    public static ActionDisposable Reset<T>(this IChangeable<T> x, T? item, bool deferred = false) =>
        x.Change(InventoryItemChangedArg.Reset(item is null ? null : new[] { item }), deferred);

    public static ActionDisposable Reset<T>(this IChangeable<T> x, IEnumerable<T>? items, bool deferred = false) =>
        x.Change(InventoryItemChangedArg.Reset(items), deferred);

    public static ActionDisposable Clear<T>(this IChangeable<T> x, bool deferred = false) =>
        x.Change(InventoryItemChangedArg.Reset<T>(null), deferred);

    /// <summary>Applies all changes; a result tells of them, in their order. None when there is nothing to tell.</summary>
    public static IDisposable? Change<T>(this IChangeable<T> x, IEnumerable<IInventoryItemChangedArg<T>> args, bool deferred)
    {
        CompositeDisposable? publications = null;
        foreach (var arg in args)
        {
            // Each change is applied as the sequence is walked, so later ones meet the results of
            // earlier ones. Null publications are left out: of three deferred changes where the
            // second has no effect, two are kept.
            if (x.Change(arg, deferred) is { IsNull: false } publication)
                (publications ??= []).Add(publication);
        }

        return publications;
    }
}
