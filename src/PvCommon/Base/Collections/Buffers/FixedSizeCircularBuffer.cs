using System.Collections;

namespace GeneratedCommon.Collections;

/// <summary>A queue of the most recent items: when it is full, a new one pushes the oldest out.</summary>
public sealed class FixedSizeCircularBuffer<T>(int capacity) : IEnumerable<T>
{
    private readonly T[] _buffer = capacity > 0 ? new T[capacity] : throw new ArgumentNullException(nameof(capacity), "It must be at least 1.");
    private int _head;

    public int Count { get; private set; }

    public int Capacity => _buffer.Length;

    public bool IsEmpty => Count == 0;

    public bool IsFull => Count == Capacity;

    /// <summary>Counted from the oldest item, and not checked against <see cref="Count"/>.</summary>
    public T this[int index] => _buffer[GetIndex(_head + index)];

    public void Enqueue(T item)
    {
        if (IsFull)
        {
            Dequeue();
        }

        _buffer[GetIndex(_head + Count++)] = item;
    }

    public T Dequeue()
    {
        if (IsEmpty)
        {
            throw new InvalidOperationException("要素がありません。");
        }

        var item = _buffer[_head];
        _buffer[_head] = default!;
        _head = GetIndex(_head + 1);
        Count--;
        return item;
    }

    public void Clear() => (_head, Count) = (0, 0);

    /// <summary>Exactly the items, in any order and without a copy.</summary>
    public ReadOnlySpan<T> GetUnordered()
    {
        if (IsFull)
        {
            return _buffer;
        }

        if (_head + Count > Capacity)
        {
            // Free slots lie between the newest and the oldest item. Three reversals turn the oldest to the front.
            _buffer.AsSpan(.._head).Reverse();
            _buffer.AsSpan(_head..).Reverse();
            _buffer.AsSpan().Reverse();
            _head = 0;
        }

        return _buffer.AsSpan(_head, Count);
    }

    public IEnumerator<T> GetEnumerator()
    {
        for (var i = 0; i < Count; i++)
        {
            yield return this[i];
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    private int GetIndex(int slot) => slot < Capacity ? slot : slot - Capacity;
}
