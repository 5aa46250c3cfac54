/*
 * Keeps its bytes in an array rented from a pool and swaps it for a larger one as it grows. This
 * buffer owns the array until GetMemory passes it on or Dispose returns it, so segments and
 * references taken earlier must not be used after growth or disposal.
 */
using System.Buffers;

namespace GeneratedCommon.Collections;

/// <summary>A growable byte buffer over rented arrays.</summary>
public sealed class PooledResizableArray : GrowableArray<byte>, IDisposable
{
    private readonly ArrayPool<byte> _pool;

    public PooledResizableArray(int capacity, ArrayPool<byte>? pool = null)
        : base([], 0)
    {
        _pool = pool ?? ArrayPool<byte>.Shared;
        // The pool may give more than asked for, so Capacity follows the array's real length.
        Items = _pool.Rent(capacity);
    }

    public override void Reserve(int length)
    {
        if (Capacity - Count < length)
        {
            // With capacity 16, count 10 and length 8, only 6 are free, so at least max(32, 24) =
            // 32 bytes are rented.
            ResizeCapacity(Capacity + length);
        }
    }

    public void ResizeCapacity(int newSize)
    {
        var old = Items;
        var items = _pool.Rent(Math.Max(2 * old.Length, newSize));
        old.CopyTo(items, 0);
        Items = items;
        Return(old);
    }

    /// <summary>Hands the written bytes over to a new owner and leaves this buffer without any.</summary>
    public PoolMemory GetMemory()
    {
        var memory = new PoolMemory(Items, Count, _pool);
        // Without this, Dispose would return an array that the new owner also returns.
        Detach();
        return memory;
    }

    public void Dispose()
    {
        var items = Items;
        Detach();
        Return(items);
    }

    protected override void Grow(int newSize) => ResizeCapacity(newSize);

    private void Detach()
    {
        // The empty array is never returned to the pool, so disposing again does nothing, while a
        // later Add rents anew.
        Items = [];
        Count = 0;
    }

    private void Return(byte[] items)
    {
        if (items.Length > 0)
        {
            _pool.Return(items);
        }
    }
}
