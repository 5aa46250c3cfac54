namespace PvCommon.Geometry;

/// <summary>The lists in which a search collects what it finds.</summary>
public static class NearestNeighbourList<TItem, TDistance>
    where TDistance : IComparable<TDistance>
{
    internal const int DefaultCapacity = 32;

    public interface INearestNeighbourList
    {
        TDistance FurtherestDistance { get; }

        /// <summary>Whether another entry would push the furthest one out.</summary>
        bool IsFull { get; }

        /// <summary>Answers whether the entry was kept.</summary>
        bool Add(TItem item, TDistance distance);
    }

    /// <summary>Keeps only the nearest entries. Of two that are equally far, the earlier one stays.</summary>
    public sealed class List(int maxCount = int.MaxValue, int capacity = DefaultCapacity) : INearestNeighbourList
    {
        private readonly PriorityQueue<TItem, TDistance> _queue = new(capacity);

        public int MaxCount => maxCount;

        public int Count => _queue.Count;

        public TDistance FurtherestDistance => _queue.GetHighestPriority();

        public bool IsFull => Count == MaxCount;

        public bool Add(TItem item, TDistance distance)
        {
            if (Count >= MaxCount)
            {
                if (distance.CompareTo(FurtherestDistance) >= 0)
                {
                    return false;
                }

                RemoveFurtherest();
            }

            _queue.Enqueue(item, distance);
            return true;
        }

        public TItem RemoveFurtherest() => _queue.Dequeue();

        /// <summary>Takes all items out, the nearest first.</summary>
        public TItem[] GetSortedArray()
        {
            var items = new TItem[Count];
            for (var i = items.Length - 1; i >= 0; i--)
            {
                items[i] = RemoveFurtherest();
            }

            return items;
        }
    }

    /// <summary>Keeps every entry.</summary>
    public sealed class UnlimitedList(int capacity = DefaultCapacity) : INearestNeighbourList
    {
        private readonly List<(TItem Item, TDistance Distance)> _items = new(capacity);

        /// <summary>Always the default: a search only asks a full list.</summary>
        public TDistance FurtherestDistance => default!;

        public bool IsFull => false;

        public bool Add(TItem item, TDistance distance)
        {
            _items.Add((item, distance));
            return true;
        }

        /// <summary>All items, the nearest first. They stay in the list.</summary>
        public TItem[] GetSortedArray() => [.. _items.OrderBy(static x => x.Distance).Select(static x => x.Item)];

        public void Clear() => _items.Clear();
    }
}
