namespace PvCommon;

public static class EnumerableEx
{
    public static bool Any<T>(this T[] items)
    {
        ArgumentNullException.ThrowIfNull(items);
        return items.Length > 0;
    }

    public static bool Any<T>(this T[] items, Func<T, bool> predicate)
    {
        ArgumentNullException.ThrowIfNull(items);
        ArgumentNullException.ThrowIfNull(predicate);
        return Array.Exists(items, predicate.Invoke);
    }

    public static IEnumerable<T> EmptyIfNull<T>(this IEnumerable<T>? items) => items ?? Enumerable.Empty<T>();

    public static T[] Singleton<T>(this T item) => [item];

    /// <summary>Nothing for a missing reference. An optional value counts as an item, also when it is empty.</summary>
    public static IEnumerable<T> SingletonOrEmpty<T>(this T? item) =>
        item is null && !typeof(T).IsValueType ? Enumerable.Empty<T>() : item!.Singleton();

    /// <summary>Null for a missing item and for an empty optional value.</summary>
    public static T[]? SingletonOrDefault<T>(this T? item) => item is null ? null : [item];

    /// <summary>Both the items and the new one may be missing.</summary>
    public static T[] ConcatOrEmpty<T>(this IEnumerable<T>? items, T? newItem) =>
        [.. items.EmptyIfNull(), .. newItem.SingletonOrEmpty()];

    public static TValue? GetValueOrDefault<TValue, TKey>(this IDictionary<TKey, TValue> dic, TKey key) =>
        dic.TryGetValue(key, out var value) ? value : default;

    // A dictionary fits both the overload above and the platform's own for read-only ones.
    public static TValue? GetValueOrDefault<TValue, TKey>(this Dictionary<TKey, TValue> dic, TKey key)
        where TKey : notnull => dic.TryGetValue(key, out var value) ? value : default;

    /// <summary>The first item with the greatest key.</summary>
    public static TSource? MaxOrDefaultBy<TSource, TKey>(this IEnumerable<TSource> source, Func<TSource, TKey> keySelector)
        where TKey : IComparable
    {
        var (best, bestKey, isFirst) = (default(TSource), default(TKey), true);
        foreach (var item in source)
        {
            var key = keySelector(item);
            if (isFirst || key.CompareTo(bestKey) > 0)
            {
                (best, bestKey, isFirst) = (item, key, false);
            }
        }

        return best;
    }

    public static IEnumerable<TResult> ZipEx<TFirst, TSecond, TResult>(
        this IEnumerable<TFirst> first, IEnumerable<TSecond> second, Func<TFirst, TSecond, TResult> resultSelector) =>
        first.Zip(second, resultSelector);
}
