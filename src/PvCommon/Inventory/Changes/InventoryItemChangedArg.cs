/*
 * Creates change arguments, choosing the constructor for each action. Callers ask with the simple
 * forms; those with old or new items let an inventory report what it really changed.
 */
namespace PvCommon.Inventories;

public static class InventoryItemChangedArg
{
    public static InventoryItemChangedArg<T> Add<T>(T item) => new(InventoryItemChangedAction.Add, item);

    public static InventoryItemChangedArg<T> Remove<T>(T item) => new(InventoryItemChangedAction.Remove, item);

    /// <summary>
    /// Name T in calls: a bare Remove(id) would take Identity as T and pick the item overload.
    /// </summary>
    public static InventoryItemChangedArg<T> Remove<T>(Identity id) => new(InventoryItemChangedAction.Remove, id);

    public static InventoryItemChangedArg<T> Update<T>(T item) => new(InventoryItemChangedAction.Update, item);

    public static InventoryItemChangedArg<T> Update<T>(T item, T oldItem) => new(item, oldItem);

    /// <summary>Replaces everything. Pass an array: the items are walked more than once.</summary>
    public static InventoryItemChangedArg<T> Reset<T>(IEnumerable<T>? allItems) => new(allItems);

    internal static InventoryItemChangedArg<T> Reset<T>(IEnumerable<T>? allItems, IEnumerable<T>? newItems, IEnumerable<T>? oldItems) =>
        new(allItems, newItems, oldItems);
}
