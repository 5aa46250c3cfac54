/*
 * Adds inclusive ranges, picks from collections and shuffling to RandomBase. The number and order
 * of draws are part of each result: changing either shifts everything a saved sequence yields
 * afterwards.
 */
namespace PvCommon.Randoms;

public static class RandomExtensions
{
    public static int NextInclusive(this RandomBase random, int minInclusive, int maxInclusive)
    {
        // For 3 to 7 the range is 5, and a draw of 12 gives 12 % 5 + 3 = 5. The full int range
        // wraps to 0, for which Reduce returns the raw draw. Clip then keeps the result from being
        // negative.
        var range = (uint)(maxInclusive - minInclusive + 1);
        return RandomBase.Clip(RandomBase.Reduce(random.NextUInt(), range) + (uint)minInclusive);
    }

    public static T Choose<T>(this RandomBase random, IEnumerable<T> items)
    {
        var list = ToFilledList(items);
        return list[random.Next(0, list.Count)];
    }

    public static T Choose<T>(this RandomBase random, T[] items) => random.Choose(items.AsSpan());

    public static T Choose<T>(this RandomBase random, ReadOnlySpan<T> items) =>
        items.IsEmpty ? throw NoItems() : items[random.Next(0, items.Length)];

    /// <summary>
    /// Picks several items, drawing anew at each enumeration. Without duplicates, a count that covers all items gives
    /// them in their own order.
    /// </summary>
    public static IEnumerable<T> Choose<T>(this RandomBase random, IEnumerable<T> items, int count, bool allowsDuplicates)
    {
        // This runs at the first step of the enumeration, so the exception for empty items appears
        // there and not at the call.
        var list = ToFilledList(items);
        if (allowsDuplicates)
        {
            for (var i = 0; i < count; i++)
            {
                yield return list[random.Next(0, list.Count)];
            }

            yield break;
        }

        // The copy keeps Shuffle from reordering the caller's own list.
        var rest = list.ToArray();
        // The whole array is shuffled even for a small count, so one of 10 items costs 9 draws; a
        // count that covers them all costs none.
        if (count < rest.Length)
        {
            random.Shuffle(rest);
        }

        foreach (var item in rest.Take(count))
        {
            yield return item;
        }
    }

    /// <summary>Takes one draw fewer than there are items.</summary>
    public static void Shuffle<T>(this RandomBase random, T[] items)
    {
        if (items is null)
        {
            throw new ArgumentException("items can not be null");
        }

        // Slots above last are final. Slot 0 has nothing left to swap with, so it takes no draw.
        for (var last = items.Length - 1; last > 0; last--)
        {
            // The bound includes last itself, so an item may stay where it is.
            var other = random.Next(last + 1);
            (items[last], items[other]) = (items[other], items[last]);
        }
    }

    /// <summary>
    /// A list is used as it is; a lazy sequence is enumerated once for the test and again for the
    /// copy.
    /// </summary>
    private static IList<T> ToFilledList<T>(IEnumerable<T> items) =>
        items is null || !items.Any() ? throw NoItems() : items as IList<T> ?? items.ToArray();

    private static ArgumentException NoItems() => new("items can not be empty");
}
