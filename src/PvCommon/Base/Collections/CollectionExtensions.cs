using System.Diagnostics.CodeAnalysis;
using GeneratedCommon.Data;

namespace PvCommon.Collections;

public static class CollectionExtensions
{
    /// <summary>Adds the items in one go where the collection can; missing ones count as none.</summary>
    public static void AddRange<T>(this ICollection<T> list, IEnumerable<T>? newItems)
    {
        if (newItems == null)
        {
            return;
        }

        switch (list)
        {
            case List<T> plain:
                plain.AddRange(newItems);
                break;
            case RangeObservableCollection<T> observable:
                observable.AddRange(newItems);
                break;
            default:
                foreach (var item in newItems)
                {
                    list.Add(item);
                }

                break;
        }
    }

    /// <summary>Replaces the content, also by items that are drawn from the collection itself.</summary>
    public static void Reset<T>(this ICollection<T> list, IEnumerable<T> newItems)
    {
        if (list is RangeObservableCollection<T> observable)
        {
            observable.Reset(newItems);
            return;
        }

        var items = newItems.ToArray();
        list.Clear();
        list.AddRange(items);
    }

    [return: NotNullIfNotNull(nameof(items))]
    public static T[]? ToArrayOrDefault<T>(this IEnumerable<T>? items) => items?.ToArray();
}
