/*
 * Relates a change to single keys, for code that watches one item. Lookups go to the argument's
 * own methods if it is an IInventoryItemChangedArgCached, and otherwise walk its lists.
 */
namespace PvCommon.Inventories;

/// <summary>Tells which keys a change is about.</summary>
public static class InventoryItemChangedArgExtensions
{
    public static Identity GetId<T>(this IInventoryItemChangedArg<T> args)
        where T : IIdentifiable => args.Item is { } item ? item.Id : args.Id;

    public static T? GetNewItem<T>(this IInventoryItemChangedArg<T> args, Identity id)
        where T : IIdentifiable =>
        args is IInventoryItemChangedArgCached<T> cached ? cached.GetNewItem(id) : Find(args.NewItems, id);

    public static T? GetOldItem<T>(this IInventoryItemChangedArg<T> args, Identity id)
        where T : IIdentifiable =>
        args is IInventoryItemChangedArgCached<T> cached ? cached.GetOldItem(id) : Find(args.OldItems, id);

    /// <summary>
    /// A reset matches keys that came or went. When DictionaryInventory goes from keys 1 and 2 to 2
    /// and 3, 1 and 3 match but 2, in neither list, doesn't.
    /// </summary>
    public static bool Matches<T>(this IInventoryItemChangedArg<T> args, Identity id)
        where T : IIdentifiable =>
        args.GetId() == id
        || (args.Action == InventoryItemChangedAction.Reset && (args.GetNewItem(id) ?? args.GetOldItem(id)) is not null);

    private static T? Find<T>(IEnumerable<T>? items, Identity id)
        where T : IIdentifiable => items is null ? default : items.FirstOrDefault(item => item.Id == id);
}
