/*
 * Takes from an item the key that SelectorSTO sorts by.
 */
namespace PvCommon.ComponentModel.Inventories;

public delegate TOrder SourceToOrderFunc<in TSource, out TOrder>(TSource source);
