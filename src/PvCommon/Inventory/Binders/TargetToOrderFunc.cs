/*
 * Takes from an entry the key compared with an item's.
 */
namespace PvCommon.ComponentModel.Inventories;

public delegate TOrder TargetToOrderFunc<in TTarget, out TOrder>(TTarget source);
