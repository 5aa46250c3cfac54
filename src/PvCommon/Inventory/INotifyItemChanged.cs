/*
 * Gives inventories and single values one common stream of change arguments.
 */
namespace PvCommon.Inventories;

public interface INotifyItemChanged<T>
{
    IObservable<IInventoryItemChangedArg<T>> Changed { get; }
}
