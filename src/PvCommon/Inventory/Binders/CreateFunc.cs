/*
 * Makes the container for an item; DataBinder calls it once for each item it adds.
 */
namespace PvCommon.Inventories.Bindings;

public delegate TItemContainer CreateFunc<in TItem, out TItemContainer>(TItem item);
