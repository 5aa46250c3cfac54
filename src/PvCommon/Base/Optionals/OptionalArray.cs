/*
 * Pairs an item array with one presence bit per item, and leaves the bits out while nothing is
 * absent. Wrapping a T[] keeps that array, while building from optionals splits them into new
 * items and bits. The indexer joins the two again, and enumeration goes through it. Over a null
 * array IsNull is true, and Length, indexing and enumeration throw.
 */
using System.Collections;

namespace PvCommon;

/// <summary>An array whose items may each be absent. Copies share the array, but each knows its own absent items.</summary>
public struct OptionalArray<T> : IEnumerable<Optional<T>>
{
    /// <summary>Every item is absent.</summary>
    public OptionalArray(int length)
        : this(new T[length], new BitArray(length))
    {
    }

    /// <summary>Every item of this very array is present.</summary>
    public OptionalArray(T[]? array)
        : this(array, null)
    {
    }

    public OptionalArray(Optional<T>[] items)
        : this(Array.ConvertAll(items, static x => x.GetValueOrDefault()!), new BitArray(Array.ConvertAll(items, static x => x.HasValue)))
    {
    }

    public OptionalArray(IOptional<T>[] items)
        : this(Array.ConvertAll(items, static x => new Optional<T>(x)))
    {
    }

    internal OptionalArray(T[]? items, BitArray? presence) => (Items, Presence) = (items, presence);

    public readonly bool IsNull => Items is null;

    public readonly int Length => Items!.Length;

    internal T[]? Items { get; }

    /// <summary>Never changed, only replaced; null when every item is present.</summary>
    internal BitArray? Presence { get; private set; }

    public Optional<T> this[int index]
    {
        readonly get => new(Items![index], Presence?[index] ?? true);
        set
        {
            Items![index] = value.GetValueOrDefault()!;
            // The item is already stored, but this[index] still reports the old presence, so the
            // bits are copied only when the flag really changes.
            if (this[index].HasValue != value.HasValue)
            {
                // Changing the bits in place would alter other copies of this struct that share
                // them. Clearing index 1 of a plain array of three starts from all true and gives
                // true, false, true.
                Presence = new BitArray(Presence ?? new BitArray(Length, true)) { [index] = value.HasValue };
            }
        }
    }

    public static implicit operator OptionalArray<T>(T[]? array) => new(array);

    public static implicit operator OptionalArray<T>(Optional<T>[] items) => new(items);

    public static implicit operator OptionalArray<T>(IOptional<T>[] items) => new(items);

    /// <summary>Fails when an item is absent.</summary>
    public static explicit operator T[](OptionalArray<T> array) => [.. array.Select(static x => x.Value!)];

    /// <summary>
    /// The enumerator works on a copy of the struct: later changes of presence go unseen, but items
    /// written to the shared array show.
    /// </summary>
    public readonly OptionalArrayEnumerator GetEnumerator() => new(this);

    readonly IEnumerator<Optional<T>> IEnumerable<Optional<T>>.GetEnumerator() => GetEnumerator();

    readonly IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct OptionalArrayEnumerator(OptionalArray<T> array) : IEnumerator<Optional<T>>
    {
        /// <summary>
        /// Starts before the first item, so MoveNext must return true before Current is read.
        /// </summary>
        private int _index = -1;

        public readonly Optional<T> Current => array[_index];

        readonly object IEnumerator.Current => Current;

        public bool MoveNext() => ++_index < array.Length;

        public readonly void Reset() => throw new NotSupportedException();

        public readonly void Dispose()
        {
        }
    }
}
