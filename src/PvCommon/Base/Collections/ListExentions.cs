namespace PvCommon;

/// <summary>Searches lists; the forms with a state spare the caller a closure.</summary>
public static class ListExentions
{
    public static TItem? FirstOrDefault<TItem>(this List<TItem> list, Func<TItem, bool> predicate) =>
        list.FirstOrDefault(static (item, test) => test(item), predicate);

    public static TItem? FirstOrDefault<TItem, TState>(this List<TItem> list, Func<TItem, TState, bool> predicate, TState state)
    {
        ArgumentNullException.ThrowIfNull(list);
        return Search.TryFind(list.GetEnumerator(), predicate, state, out var item) ? item : default;
    }

    public static TItem First<TItem>(this List<TItem> list, Func<TItem, bool> predicate) =>
        list.First(static (item, test) => test(item), predicate);

    public static TItem First<TItem, TState>(this List<TItem> list, Func<TItem, TState, bool> predicate, TState state)
    {
        ArgumentNullException.ThrowIfNull(list);
        return Search.TryFind(list.GetEnumerator(), predicate, state, out var item) ? item : throw Search.NoMatch();
    }

    public static bool Any<TItem>(this List<TItem> list)
    {
        ArgumentNullException.ThrowIfNull(list);
        return list.Count > 0;
    }

    public static bool Any<TItem>(this List<TItem> list, Func<TItem, bool> predicate) =>
        list.Any(static (item, test) => test(item), predicate);

    public static bool Any<TItem, TState>(this List<TItem> list, Func<TItem, TState, bool> predicate, TState state)
    {
        ArgumentNullException.ThrowIfNull(list);
        return Search.TryFind(list.GetEnumerator(), predicate, state, out _);
    }

    /// <summary>Removes all matching items and tells how many there were.</summary>
    public static int RemoveAll<TElement, TState>(
        this List<TElement> list, Func<TElement, TState, bool> predicate, TState state)
    {
        ArgumentNullException.ThrowIfNull(list);
        var removed = 0;
        foreach (var _ in list.RemoveEnumerate(predicate, state))
        {
            removed++;
        }

        return removed;
    }

    /// <summary>
    /// Removes the matching items while the caller looks at them. The list is shortened when the enumeration ends;
    /// items that it didn't reach stay.
    /// </summary>
    public static RemoveEnumerable<TElement, TState> RemoveEnumerate<TElement, TState>(
        this List<TElement> list, Func<TElement, TState, bool> predicate, TState state) => new(list, predicate, state);
}
