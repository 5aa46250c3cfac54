/*
 * Declares a callback that gets a new item, an optional property name and a container.
 */
namespace PvCommon.Inventories.Bindings;

public delegate void UpdateAction<in TItem, in TItemContainer>(TItem newItem, string? propertyName, TItemContainer container);
