/*
 * Offers LINQ-like calls on spans, built on two private or shared cores. Searches with a predicate
 * and state cut the span down to its first match with FromFirstMatch and look at what is left.
 * Projections all end in the ZipToArray that takes a state. Overloads without a state pass the
 * caller's delegate as the state of a static lambda, so no closure is needed.
 */
namespace PvCommon.Spans;

/// <summary>Searches and sums over spans, read-only or not, that allocate nothing but their result.</summary>
/// <remarks>Importing it also captures calls on arrays, whose sums then wrap; hence the namespace of its own.</remarks>
public static class SpanLinq
{
    public static int Sum(this ReadOnlySpan<int> items)
    {
        var sum = 0;
        foreach (var item in items)
        {
            sum += item;
        }

        return sum;
    }

    public static long Sum(this ReadOnlySpan<long> items)
    {
        var sum = 0L;
        foreach (var item in items)
        {
            sum += item;
        }

        return sum;
    }

    /// <summary>
    /// The cast makes the division fractional: 1 and 2 give 1.5. An empty span gives NaN, not an
    /// exception.
    /// </summary>
    public static double Average(this ReadOnlySpan<int> items) => (double)items.Sum() / items.Length;

    public static double Average(this ReadOnlySpan<long> items) => (double)items.Sum() / items.Length;

    public static bool Any<TItem>(this ReadOnlySpan<TItem> list) => !list.IsEmpty;

    public static bool Any<TItem>(this ReadOnlySpan<TItem> list, Func<TItem, bool> predicate) =>
        list.Any(static (item, predicate) => predicate(item), predicate);

    /// <summary>
    /// What is left after the cut is empty exactly when nothing matched.
    /// </summary>
    public static bool Any<TItem, TState>(this ReadOnlySpan<TItem> list, Func<TItem, TState, bool> predicate, TState state) =>
        list.FromFirstMatch(predicate, state).Any();

    /// <summary>
    /// Tests all items, unlike the searches, which stop at the first match.
    /// </summary>
    public static int Count<TItem, TState>(this ReadOnlySpan<TItem> items, Func<TItem, TState, bool> predicate, TState state)
    {
        var count = 0;
        foreach (var item in items)
        {
            count += predicate(item, state) ? 1 : 0;
        }

        return count;
    }

    public static TItem First<TItem>(this ReadOnlySpan<TItem> list) =>
        list is [var first, ..] ? first : throw new InvalidOperationException("Sequence contains no elements.");

    public static TItem First<TItem, TState>(this ReadOnlySpan<TItem> list, Func<TItem, TState, bool> predicate, TState state) =>
        list.FromFirstMatch(predicate, state) is [var first, ..] ? first : throw Search.NoMatch();

    public static TItem? FirstOrDefault<TItem>(this ReadOnlySpan<TItem> list) => list is [var first, ..] ? first : default;

    /// <summary>
    /// Without a match the result is the default, which looks the same as a matching item that
    /// equals it.
    /// </summary>
    public static TItem? FirstOrDefault<TItem, TState>(this ReadOnlySpan<TItem> list, Func<TItem, TState, bool> predicate, TState state) =>
        list.FromFirstMatch(predicate, state).FirstOrDefault();

    public static T[] SelectToArray<TSource, T>(this ReadOnlySpan<TSource> list, Func<TSource, T> selector) =>
        list.SelectToArray(static (item, selector) => selector(item), selector);

    /// <summary>
    /// Zips the span with itself and ignores the second item, so the lengths agree and no element
    /// is dropped. Selector and state travel together as a tuple.
    /// </summary>
    public static T[] SelectToArray<TSource, TState, T>(this ReadOnlySpan<TSource> list, Func<TSource, TState, T> selector, TState state) =>
        list.ZipToArray(list, static (item, _, call) => call.selector(item, call.state), (selector, state));

    public static T[] ZipToArray<TFirst, TSecond, T>(
        this ReadOnlySpan<TFirst> first, ReadOnlySpan<TSecond> second, Func<TFirst, TSecond, T> resultSelector) =>
        first.ZipToArray(second, static (a, b, selector) => selector(a, b), resultSelector);

    public static T[] ZipToArray<TFirst, TSecond, TState, T>(
        this ReadOnlySpan<TFirst> first, ReadOnlySpan<TSecond> second, Func<TFirst, TSecond, TState, T> resultSelector, TState state)
    {
        // The shorter span decides: lengths 3 and 5 give 3 results, and the last two items are
        // ignored.
        var results = new T[Math.Min(first.Length, second.Length)];
        for (var i = 0; i < results.Length; i++)
        {
            results[i] = resultSelector(first[i], second[i], state);
        }

        return results;
    }

    /// <summary>
    /// Gives the rest of the span from the first match on, or an empty span. Looking for an even
    /// number in 1, 4, 6 leaves 4, 6.
    /// </summary>
    private static ReadOnlySpan<TItem> FromFirstMatch<TItem, TState>(
        this ReadOnlySpan<TItem> list, Func<TItem, TState, bool> predicate, TState state)
    {
        // The emptiness test must come first, because reading item 0 of an empty span throws.
        while (!list.IsEmpty && !predicate(list[0], state))
        {
            // Slicing moves the start without copying any items.
            list = list[1..];
        }

        return list;
    }
}
