using System.Reactive.Disposables;
using GeneratedCommon.Common;

namespace PvCommon.Inventories;

/// <summary>Changes in one call.</summary>
public static class ChangeableExtensions
{
    public static ActionDisposable Add<T>(this IChangeable<T> x, T item, bool deferred = false) =>
        x.Change(InventoryItemChangedArg.Add(item), deferred);

    public static ActionDisposable Remove<T>(this IChangeable<T> x, T item, bool deferred = false) =>
        x.Change(InventoryItemChangedArg.Remove(item), deferred);

    public static ActionDisposable Remove<T>(this IChangeable<T> x, Identity id, bool deferred = false) =>
        x.Change(InventoryItemChangedArg.Remove<T>(id), deferred);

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
    public static IDisposable? Change<T>(this IChangeable<T> x, IEnumerable<IInventoryItemChangedArg<T>> args, bool deferred) =>
        x.ChangeAll(args, deferred) is { Count: > 0 } publications ? new CompositeDisposable(publications.Cast<IDisposable>()) : null;

    /// <summary>Applies all changes and gives what is still to be told, in their order.</summary>
    internal static List<ActionDisposable> ChangeAll<T>(this IChangeable<T> x, IEnumerable<IInventoryItemChangedArg<T>> args, bool deferred)
    {
        var publications = new List<ActionDisposable>();
        try
        {
            foreach (var arg in args)
            {
                if (x.Change(arg, deferred) is { IsNull: false } publication)
                {
                    publications.Add(publication);
                }
            }
        }
        catch
        {
            // What was applied stays, so it has to be told.
            publications.ForEach(publication => publication.Dispose());
            throw;
        }

        return publications;
    }
}
