namespace PvCommon.Inventories;

public interface ISortableInventory<T> : IInventory<T>
    where T : IIdentifiable
{
    /// <summary>The items in one of the inventory's orders; in its own when it doesn't know that one.</summary>
    IEnumerable<T> GetItems(int sortType);
}
