/*
 * Builds a cyclic holder over chosen items by first making one item holder for each key, in the
 * order of the keys, with null ids counting as no keys.
 */
namespace PvCommon.Inventories;

public static class InventoryIndexedItemHolder
{
    public static InventoryIndexedItemHolder<T> GetArrayHolder<T>(this INotifyItemChangedInventory<T> inventory, int[]? ids)
        where T : IIdentifiable => new(inventory.GetItemHolders(ids));

    public static InventoryIndexedItemHolder<T> GetArrayHolder<T>(this INotifyItemChangedInventory<T> inventory, int[]? ids, int startId)
        where T : IIdentifiable => new(inventory.GetItemHolders(ids), startId.ToIdentity());

    /// <summary>
    /// Without a start key, the first holder is selected.
    /// </summary>
    public static InventoryIndexedItemHolder<T> GetArrayHolder<T>(
        this INotifyItemChangedInventory<T> inventory, Identity[]? ids, Identity? startId = null)
        where T : IIdentifiable => new(inventory.GetItemHolders(ids), startId ?? default);
}
