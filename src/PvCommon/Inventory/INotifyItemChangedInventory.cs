/*
 * Joins lookup by key, sorted listing and change notices in one contract.
 */
namespace PvCommon.Inventories;

public interface INotifyItemChangedInventory<T> : ISortableInventory<T>, INotifyItemChanged<T>
    where T : IIdentifiable
{
    IEnumerable<Identity> Keys { get; }
}
