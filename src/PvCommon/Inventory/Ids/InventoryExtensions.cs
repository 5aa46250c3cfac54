/*
 * Looks items up by typed id by way of a key; an Id64 gives a long key, which doesn't equal the
 * int key of the same number.
 */
using PvCommon.Inventories;

namespace GeneratedCommon.CommonTypes;

public static class InventoryExtensions
{
    public static T? GetItem<T>(this IInventory<T> inventory, Id<T> id)
        where T : IIdentifiable => inventory.GetItem(id.ToIdentity());

    public static T? GetItem<T>(this IInventory<T> inventory, Id64<T> id)
        where T : IIdentifiable => inventory.GetItem(id.ToIdentity());
}
