namespace PvCommon.ComponentModel.Inventories;

/// <summary>Makes the entry of an item. It may refresh and return the item's present entry, if there is one.</summary>
public delegate TTarget SelectorFunc<in TSource, TTarget>(TSource source, TTarget? oldInstance);
