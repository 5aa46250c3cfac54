/*
 * Provides factories that all lead to SelectorSTO, the id-ordered ones by way of SelectorST.
 * Callers supply how an entry is made and, unless ids give the order, how a key is taken from item
 * and entry and compared.
 */
using PvCommon.ComponentModel.Inventories.Binders;
using PvCommon.Inventories;

namespace PvCommon.ComponentModel.Inventories;

/// <summary>Makes selectors. Those that are given a comparer can't find an entry by its id alone.</summary>
public static class Selector
{
    public static ISelector<TSource, TSource> Create<TSource>()
        where TSource : IIdentifiable => new SelectorS<TSource>();

    /// <summary>
    /// Uses SelectorSTO rather than SelectorST, whose comparison of a bare id follows the natural
    /// order of ids and could contradict the given comparer.
    /// </summary>
    public static ISelector<TSource, TSource> Create<TSource>(IComparer<Identity> comparer)
        where TSource : IIdentifiable => Create<TSource, TSource, Identity>(static x => x, static x => x.Id, static x => x.Id, comparer);

    public static ISelector<TSource, TTarget> Create<TSource, TTarget>(SelectorFunc<TSource, TTarget> selector)
        where TSource : IIdentifiable
        where TTarget : IIdentifiable => new SelectorST<TSource, TTarget>(selector);

    /// <summary>
    /// The function never sees the present entry, so it can't refresh it. The two-parameter lambda
    /// leads to the SelectorFunc overload.
    /// </summary>
    public static ISelector<TSource, TTarget> Create<TSource, TTarget>(Func<TSource, TTarget> selector)
        where TSource : IIdentifiable
        where TTarget : IIdentifiable => Create<TSource, TTarget>((source, _) => selector(source));

    public static ISelector<TSource, TTarget> Create<TSource, TTarget, TOrder>(
        SelectorFunc<TSource, TTarget> selector,
        SourceToOrderFunc<TSource, TOrder> sourceToOrder,
        TargetToOrderFunc<TTarget, TOrder> targetToOrder,
        IComparer<TOrder> comparer)
        where TSource : IIdentifiable => new SelectorSTO<TSource, TTarget, TOrder>(selector, sourceToOrder, targetToOrder, comparer);

    public static ISelector<TSource, TTarget> Create<TSource, TTarget, TOrder>(
        Func<TSource, TTarget> selector,
        SourceToOrderFunc<TSource, TOrder> sourceToOrder,
        TargetToOrderFunc<TTarget, TOrder> targetToOrder,
        IComparer<TOrder> comparer)
        where TSource : IIdentifiable => Create((source, _) => selector(source), sourceToOrder, targetToOrder, comparer);
}
