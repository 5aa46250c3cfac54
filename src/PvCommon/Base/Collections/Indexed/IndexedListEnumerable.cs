/*
 * Walks a list by position instead of through its enumerator, pairing each element with its index.
 * Nothing is held open, so Dispose has no work.
 */
using System.Collections;

namespace GeneratedCommon.Common;

/// <summary>A list with each element's index, enumerated without allocating.</summary>
public readonly struct IndexedListEnumerable<T>(IReadOnlyList<T> list) : IEnumerable<IndexedItem<T>>
{
    public Enumerator GetEnumerator() => new(list);

    IEnumerator<IndexedItem<T>> IEnumerable<IndexedItem<T>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator(IReadOnlyList<T> list) : IEnumerator<IndexedItem<T>>
    {
        private int _index = -1;

        /// <summary>
        /// Reads the list anew at each call, so it is valid only after MoveNext returned true.
        /// </summary>
        public readonly IndexedItem<T> Current => new(list[_index], _index);

        readonly object IEnumerator.Current => Current;

        /// <summary>
        /// Count is asked at each step, so items appended during the walk are visited too.
        /// </summary>
        public bool MoveNext() => ++_index < list.Count;

        public readonly void Dispose()
        {
        }

        public readonly void Reset() => throw new NotSupportedException();
    }
}
