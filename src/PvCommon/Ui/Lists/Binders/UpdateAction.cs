/*
 * Fills a container. A null propertyName means that all of the element's data counts as new.
 */
namespace UIData;

public delegate void UpdateAction<in TItem, in TItemContainer>(TItem? oldItem, TItem newItem, int index, string? propertyName, TItemContainer container);
