/*
 * Sorts items and finds their places among entries with one key comparer. Lookups work only if
 * both key functions give equal keys for an item and its entry.
 */
using PvCommon.Inventories;

namespace PvCommon.ComponentModel.Inventories.Binders;

/// <summary>Orders by a key that is taken from the item and from its entry.</summary>
internal class SelectorSTO<TSource, TTarget, TOrder>(
    SelectorFunc<TSource, TTarget> selector,
    SourceToOrderFunc<TSource, TOrder> sourceToOrder,
    TargetToOrderFunc<TTarget, TOrder> targetToOrder,
    IComparer<TOrder> comparer) : ISelector<TSource, TTarget>
{
    public IComparer<TSource> Comparer { get; } = Comparer<TSource>.Create((x, y) => comparer.Compare(sourceToOrder(x), sourceToOrder(y)));

    public int Compare(TSource newElement, TTarget existingElement) => comparer.Compare(sourceToOrder(newElement), targetToOrder(existingElement));

    /// <summary>
    /// A bare id gives no TOrder key here; SelectorST, whose key is the id, overrides this.
    /// </summary>
    public virtual int Compare(Identity id, TTarget existingElement) => throw new NotSupportedException();

    public TTarget Select(TSource source, TTarget? oldInstance) => selector(source, oldInstance);
}
