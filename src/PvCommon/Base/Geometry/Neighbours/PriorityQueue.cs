/*
 * Turns the platform's heap, which gives out the smallest first, into one that gives out the
 * greatest first. The reversal sits in ItemPriority's comparison alone; all reads and removals
 * rely on it. Taking or peeking from an empty queue throws.
 */
namespace PvCommon.Geometry;

/// <summary>Gives out the item with the highest priority first.</summary>
public sealed class PriorityQueue<TItem, TPriority>(int capacity = 4)
    where TPriority : IComparable<TPriority>
{
    private readonly System.Collections.Generic.PriorityQueue<TItem, ItemPriority> _items = new(capacity);

    public int Count => _items.Count;

    /// <summary>
    /// The entry repeats the item beside its priority, so that Highest can answer for both with one
    /// peek.
    /// </summary>
    public void Enqueue(TItem item, TPriority priority) => _items.Enqueue(item, new(item, priority));

    public TItem Dequeue() => _items.TryDequeue(out var item, out _) ? item : throw new InvalidOperationException("HEAP is Empty");

    public TItem Peek() => _items.TryPeek(out var item, out _) ? item : throw new InvalidOperationException("HEAP is Empty");

    public TItem GetHighest() => Highest.Item;

    public TPriority GetHighestPriority() => Highest.Priority;

    private ItemPriority Highest => _items.TryPeek(out _, out var entry) ? entry : throw new InvalidOperationException("Queue is empty");

    /// <summary>An entry. The one with the higher priority sorts first.</summary>
    public readonly record struct ItemPriority(TItem Item, TPriority Priority) : IComparable<ItemPriority>
    {
        /// <summary>
        /// The operands are swapped: for 5 against 2 this compares 2 with 5 and is negative, so 5
        /// leaves the heap first.
        /// </summary>
        public int CompareTo(ItemPriority other) => other.Priority.CompareTo(Priority);
    }
}
