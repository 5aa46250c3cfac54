using PvCommon.Inventories;

namespace PvCommon.ComponentModel.Inventories.Binders;

/// <summary>Orders by id, so an entry must carry the id of its item.</summary>
internal class SelectorST<TSource, TTarget>(SelectorFunc<TSource, TTarget> selector)
    : SelectorSTO<TSource, TTarget, Identity>(selector, static x => x.Id, static x => x.Id, Comparer<Identity>.Default)
    where TSource : IIdentifiable
    where TTarget : IIdentifiable
{
    public override int Compare(Identity id, TTarget existingElement) => id.CompareTo(existingElement.Id);
}
