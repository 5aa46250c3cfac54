using System.Buffers;
using System.Runtime.CompilerServices;

namespace GeneratedCommon.Collections;

/// <summary>A list on the stack that grows into rented arrays. Pass it by reference, and dispose of it.</summary>
public ref struct ValueList<T>(Span<T> buffer) : IDisposable
{
    private Span<T> _buffer = buffer;
    private T[]? _arrayToReturnToPool;

    public ValueList(int capacity)
        : this([]) => _buffer = _arrayToReturnToPool = ArrayPool<T>.Shared.Rent(capacity);

    public int Count { get; private set; }

    public readonly int Capacity => _buffer.Length;

    /// <summary>The written part.</summary>
    public readonly Span<T> Full => _buffer[..Count];

    public readonly Span<T> Free => _buffer[Count..];

    public readonly ref T this[int index] => ref _buffer[index];

    public void Add(T item)
    {
        Reserve(1);
        UnsafeAdd(item);
    }

    /// <summary>Adds without making room, which the caller has reserved.</summary>
    public void UnsafeAdd(T item)
    {
        _buffer[Count] = item;
        Count++;
    }

    public void AddAll(scoped ReadOnlySpan<T> items)
    {
        Reserve(items.Length);
        items.CopyTo(Free);
        Count += items.Length;
    }

    public void Reserve(int length)
    {
        if (Capacity < Count + length)
        {
            ResizeCapacity(Count + length);
        }
    }

    /// <summary>Claims room that the caller then fills in place.</summary>
    public void Extend(int size)
    {
        Reserve(size);
        Count += size;
    }

    public void RemoveLast() => Count = Math.Max(0, Count - 1);

    public void Clear() => Count = 0;

    /// <summary>Grows at least twofold.</summary>
    public void ResizeCapacity(int newSize = -1)
    {
        var array = ArrayPool<T>.Shared.Rent(Math.Max(2 * Capacity, newSize));
        _buffer.CopyTo(array);
        ReturnArray();
        _buffer = _arrayToReturnToPool = array;
    }

    public void Dispose()
    {
        ReturnArray();
        this = default;
    }

    private readonly void ReturnArray()
    {
        if (_arrayToReturnToPool != null)
        {
            ArrayPool<T>.Shared.Return(_arrayToReturnToPool, RuntimeHelpers.IsReferenceOrContainsReferences<T>());
        }
    }
}
