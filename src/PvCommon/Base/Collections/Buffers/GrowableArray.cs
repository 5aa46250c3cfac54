using System.Runtime.CompilerServices;

namespace GeneratedCommon.Collections;

/// <summary>An array that is appended to and that grows at least twofold. What lies behind the count is free room.</summary>
public abstract class GrowableArray<T>(T[] items, int count)
{
    /// <summary>The array itself, free room included.</summary>
    public T[] Items { get; set; } = items;

    public int Count { get; set; } = count;

    public int Capacity => Items.Length;

    /// <summary>The written part.</summary>
    public ArraySegment<T> Full => new(Items, 0, Count);

    public ArraySegment<T> Free => new(Items, Count, Items.Length - Count);

    public ref T this[int index] => ref Items[index];

    public void Add(T item)
    {
        if (Count == Items.Length)
        {
            Grow(1);
        }

        UnsafeAdd(item);
    }

    /// <summary>Adds without making room, which the caller has reserved.</summary>
    public void UnsafeAdd(T item) => Items[Count++] = item;

    [OverloadResolutionPriority(1)]
    public void AddAll(ReadOnlySpan<T> items)
    {
        Reserve(items.Length);
        items.CopyTo(Items.AsSpan(Count));
        Count += items.Length;
    }

    public void AddAll(T[] items, int offset, int length) => AddAll(items.AsSpan(offset, length));

    public void AddAll(IReadOnlyCollection<T> items)
    {
        Reserve(items.Count);
        foreach (var item in items)
        {
            UnsafeAdd(item);
        }
    }

    /// <summary>Claims room that the caller then fills in place.</summary>
    public void Extend(int size)
    {
        Reserve(size);
        Count += size;
    }

    public abstract void Reserve(int length);

    public virtual void Clear() => Count = 0;

    protected abstract void Grow(int newSize);
}
