/*
 * Wraps a sequence so that a foreach yields each element with its zero-based position. The struct
 * enumerator drives the source's own enumerator, counts the steps, and passes disposal on to it.
 */
using System.Collections;

namespace GeneratedCommon.Common;

/// <summary>A sequence with each element's index, enumerated without allocating more than the sequence itself does.</summary>
public readonly struct IndexedEnumerable<T>(IEnumerable<T> source) : IEnumerable<IndexedItem<T>>
{
    public Enumerator GetEnumerator() => new(source.GetEnumerator());

    /// <summary>
    /// Going through the interface boxes the struct enumerator, which a direct foreach avoids.
    /// </summary>
    IEnumerator<IndexedItem<T>> IEnumerable<IndexedItem<T>>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator(IEnumerator<T> source) : IEnumerator<IndexedItem<T>>
    {
        /// <summary>
        /// Starts before the first element, so the first MoveNext makes it 0.
        /// </summary>
        private int _index = -1;

        public readonly IndexedItem<T> Current => new(source.Current, _index);

        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            _index++;
            return source.MoveNext();
        }

        public readonly void Dispose() => source.Dispose();

        public readonly void Reset() => throw new NotSupportedException();
    }
}
