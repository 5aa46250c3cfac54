/*
 * Pairs an item with its position; equality compares both.
 */
namespace GeneratedCommon.Common;

public readonly record struct IndexedItem<T>(T Item, int Index);
