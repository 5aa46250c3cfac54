/*
 * Finds the first match in an array by running Search.TryFind over an array segment's enumerator.
 * The forms without a state pass the caller's predicate as the state of a static lambda, so they
 * end in the same search.
 */
namespace PvCommon;

/// <summary>Searches arrays; the forms with a state spare the caller a closure.</summary>
public static class ArrayExentions
{
    public static TItem? FirstOrDefault<TItem>(this TItem[] list, Func<TItem, bool> predicate) =>
        list.FirstOrDefault(static (item, test) => test(item), predicate);

    /// <summary>
    /// No match gives the type's default, which for value types looks like a hit: searching {3, 5}
    /// for an even number gives 0, as {0, 5} would. Use First where that matters.
    /// </summary>
    public static TItem? FirstOrDefault<TItem, TState>(this TItem[] list, Func<TItem, TState, bool> predicate, TState state)
    {
        ArgumentNullException.ThrowIfNull(list);
        return Search.TryFind(Enumerate(list), predicate, state, out var item) ? item : default;
    }

    public static TItem First<TItem>(this TItem[] list, Func<TItem, bool> predicate) =>
        list.First(static (item, test) => test(item), predicate);

    public static TItem First<TItem, TState>(this TItem[] list, Func<TItem, TState, bool> predicate, TState state)
    {
        // Checked here so that the exception names this parameter and not the segment's own.
        ArgumentNullException.ThrowIfNull(list);
        ArgumentNullException.ThrowIfNull(predicate);
        return Search.TryFind(Enumerate(list), predicate, state, out var item) ? item : throw Search.NoMatch();
    }

    public static bool Any<TItem, TState>(this TItem[] list, Func<TItem, TState, bool> predicate, TState state)
    {
        ArgumentNullException.ThrowIfNull(list);
        ArgumentNullException.ThrowIfNull(predicate);
        return Search.TryFind(Enumerate(list), predicate, state, out _);
    }

    private static ArraySegment<TItem>.Enumerator Enumerate<TItem>(TItem[] list) => new ArraySegment<TItem>(list).GetEnumerator();
}
