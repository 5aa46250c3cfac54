/*
 * Adds removal and enumeration to the growable array. Every removal closes the gap by moving later
 * items forward, which keeps their order, and ends in Truncate, which resets the vacated slots and
 * lowers the count.
 */
using System.Collections;

namespace GeneratedCommon.Collections;

/// <summary>A growable array with removal. Vacated slots are reset, so that it keeps nothing alive.</summary>
public class ResizableArray<T>(T[] array, int count) : GrowableArray<T>(array, count), IEnumerable<T>
{
    public ResizableArray(int capacity)
        : this(new T[capacity], 0)
    {
    }

    public Span<T> AsSpan() => Items.AsSpan(0, Count);

    /// <summary>
    /// Runs over the array and count of the moment it is called: items added during a loop aren't
    /// visited, and after growth the loop still reads the old array.
    /// </summary>
    public Span<T>.Enumerator GetEnumerator() => AsSpan().GetEnumerator();

    IEnumerator<T> IEnumerable<T>.GetEnumerator() => ((IEnumerable<T>)Full).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => ((IEnumerable)Full).GetEnumerator();

    public override void Reserve(int length)
    {
        if (Count + length > Capacity)
        {
            ResizeCapacity(Count + length);
        }
    }

    /// <summary>Grows at least twofold and gives back the old array.</summary>
    public T[] ResizeCapacity(int newSize)
    {
        var old = Items;
        // Doubling keeps repeated adding cheap, while newSize covers large requests and an empty
        // array, where twice the length is still 0.
        Items = new T[Math.Max(2 * old.Length, newSize)];
        old.CopyTo(Items, 0);
        return old;
    }

    public void RemoveLast()
    {
        if (Count > 0)
        {
            Truncate(Count - 1);
        }
    }

    public void RemoveAt(int index)
    {
        // Removing index 1 from a, b, c, d leaves a, c, d, d, and Truncate then resets the last
        // slot. An index outside the written part throws before anything moves.
        AsSpan()[(index + 1)..].CopyTo(Items.AsSpan(index));
        Truncate(Count - 1);
    }

    /// <summary>Removes the first equal item, if there is one.</summary>
    public void Remove(T item, IEqualityComparer<T>? comparer = null)
    {
        comparer ??= EqualityComparer<T>.Default;
        for (var i = 0; i < Count; i++)
        {
            if (comparer.Equals(item, Items[i]))
            {
                RemoveAt(i);
                return;
            }
        }
    }

    public void RemoveAll(T item, IEqualityComparer<T>? comparer = null)
    {
        comparer ??= EqualityComparer<T>.Default;
        RemoveWhere(x => comparer.Equals(item, x));
    }

    public void RemoveAllNull() => RemoveWhere(x => x is null);

    public override void Clear() => Truncate(0);

    protected override void Grow(int newSize) => ResizeCapacity(newSize);

    /// <summary>
    /// Compacts in place in one pass. Writing while reading works because kept never passes the
    /// read position: removing 1 from 1, 2, 1, 3 leaves 2, 3, 1, 3 with kept at 2, and the last two
    /// slots are then reset.
    /// </summary>
    private void RemoveWhere(Func<T, bool> predicate)
    {
        var kept = 0;
        foreach (var item in this)
        {
            if (!predicate(item))
            {
                Items[kept++] = item;
            }
        }

        Truncate(kept);
    }

    private void Truncate(int count)
    {
        // Must come before the new count is set, because AsSpan ends at the current one and would
        // no longer reach the slots to reset.
        AsSpan()[count..].Clear();
        Count = count;
    }
}
