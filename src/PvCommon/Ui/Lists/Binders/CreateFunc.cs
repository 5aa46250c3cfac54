/*
 * Builds the container of one element, before it is inserted at index.
 */
namespace UIData;

public delegate TItemContainer CreateFunc<in TItem, out TItemContainer>(TItem item, int index);
