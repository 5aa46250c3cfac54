namespace GeneratedCommon;

public static class ListExtensions
{
    /// <summary>The index of an equal item of a sorted list, or the complement of the index where the value belongs.</summary>
    public static int BinarySearch<TItem, TSearch>(this IList<TItem> list, TSearch value, Func<TSearch, TItem, int> comparer)
    {
        ArgumentNullException.ThrowIfNull(list);
        ArgumentNullException.ThrowIfNull(comparer);

        var low = 0;
        var high = list.Count - 1;
        while (low <= high)
        {
            var middle = low + (high - low) / 2;
            switch (comparer(value, list[middle]))
            {
                case 0:
                    return middle;
                case < 0:
                    high = middle - 1;
                    break;
                default:
                    low = middle + 1;
                    break;
            }
        }

        return ~low;
    }
}
