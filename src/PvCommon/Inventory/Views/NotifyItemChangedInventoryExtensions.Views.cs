/*
 * Builds views over an inventory that can be chained like LINQ calls. Most only wrap their source
 * and do their work when read or subscribed to. Limit ranks and subscribes at once, and its caller
 * has to flush and dispose the result.
 */
namespace PvCommon.Inventories;

public static partial class NotifyItemChangedInventoryExtensions
{
    public static INotifyItemChangedInventory<T> Where<T>(this INotifyItemChangedInventory<T> source, Func<T, bool> predicate)
        where T : IIdentifiable => new FilteredInventory<T>(source, predicate);

    public static INotifyItemChangedInventory<TResult> Select<TSource, TResult>(
        this INotifyItemChangedInventory<TSource> source, Func<TSource, TResult> selector)
        where TSource : IIdentifiable
        where TResult : IIdentifiable => new MappedInventory<TSource, TResult>(source, selector);

    /// <summary>
    /// The filter comes first, so that the cast meets only items of the result type.
    /// </summary>
    public static INotifyItemChangedInventory<TResult> OfType<TSource, TResult>(this INotifyItemChangedInventory<TSource> source)
        where TSource : class, IIdentifiable
        where TResult : class, TSource => source.Where(static x => x is TResult).Select(static x => (TResult)x);

    public static LimitedNotifyItemChangedInventory<T> Limit<T>(this INotifyItemChangedInventory<T> source, int maxCount, LimitOption<T> limitOption)
        where T : IIdentifiable => new(source, maxCount, limitOption);
}
