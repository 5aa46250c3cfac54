/*
 * Wraps a plain source of changes in a filter that keeps no items.
 */
namespace PvCommon.Inventories;

public static class NotifyItemChangedExtensions
{
    public static INotifyItemChanged<T> Where<T>(this INotifyItemChanged<T> source, Func<T, bool> predicate)
        where T : IIdentifiable => new FilteredItem<T>(source, predicate);
}
