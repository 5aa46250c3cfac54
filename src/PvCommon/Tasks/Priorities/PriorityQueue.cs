/*
 * Keeps the elements in a binary heap laid out in an array: the greatest priority stands in slot
 * 0, and each element notes its own slot, which is how Remove and Update find it. Enqueue, Update
 * and RemoveAt restore the order through Settle, under one lock. A change at slot 0 is announced
 * to the tasks that TakeAsync gave out, except by TryDequeue. TakeAsync removes nothing, so a
 * consumer waits on it and then dequeues.
 */
using System.Diagnostics.CodeAnalysis;
using System.Reactive.Subjects;
using GeneratedCommon.Tasks;
using PvCommon;

namespace GeneratedCommon.Collections;

/// <summary>A heap for any number of threads. Its elements can leave or change their priority without a search.</summary>
public class PriorityQueue<T, TPriority, TComparer>(int capacity) : IPriorityQueue<T, TPriority>
    where T : class, IEquatable<T>, IPriorityQueueItem<TPriority>
    where TComparer : struct, IComparer<TPriority>
{
    private readonly ResizableArray<T> _heap = new(capacity);
    private readonly Lock _sync = new();
    private readonly Subject<Null?> _firstChanged = new();

    public T? First => TryGetFirst(out var first) ? first : null;

    public int Count => _heap.Count;

    public void Enqueue(TPriority priority, T elem)
    {
        lock (_sync)
        {
            // Count is the slot that Add fills next, so the index is right before Settle reads it.
            elem.State = new() { Priority = priority, Index = Count };
            _heap.Add(elem);
            Settle(elem);
            AnnounceIf(elem.State.Index == 0);
        }
    }

    public bool TryGetFirst([MaybeNullWhen(false)] out T value)
    {
        lock (_sync)
        {
            value = Count > 0 ? _heap[0] : null;
            return value != null;
        }
    }

    public bool TryDequeue([MaybeNullWhen(false)] out T value) => TryDequeue(out value, out _);

    /// <summary>Wakes no waiter. The second is the new first element, and holds null when none is left.</summary>
    public bool TryDequeue([MaybeNullWhen(false)] out T first, out Optional<T> second)
    {
        lock (_sync)
        {
            second = default;
            if (!TryGetFirst(out first))
            {
                return false;
            }

            RemoveAt(0);
            second = new(First);
            return true;
        }
    }

    public void Dequeue()
    {
        lock (_sync)
        {
            AnnounceIf(TryDequeue(out _));
        }
    }

    public bool Remove(T elem)
    {
        lock (_sync)
        {
            // Kept in a local, since RemoveAt sets the element's own index to -1.
            var index = IndexOf(elem);
            if (index >= 0)
            {
                RemoveAt(index);
                AnnounceIf(index == 0);
            }

            return index >= 0;
        }
    }

    public void Update(TPriority newPriority, T elem)
    {
        lock (_sync)
        {
            if (IndexOf(elem) is >= 0 and var index)
            {
                var queued = _heap[index];
                queued.State.Priority = newPriority;
                Settle(queued);
                // Covers a first element that sinks, one that rises to slot 0, and one that stays
                // there with a new priority.
                AnnounceIf(index == 0 || queued.State.Index == 0);
            }
        }
    }

    /// <summary>Waits until the first element changes, unless one with another priority than the given one is first already.</summary>
    public Task TakeAsync(Optional<T> first = default, CancellationToken cancellationToken = default)
    {
        lock (_sync)
        {
            // Without a known element, anything queued is news. The priority of a known one is
            // read now, not as it was when the caller got it.
            var hasNews = Count > 0 && (first.GetValueOrDefault() is not { } known || Compare(known, _heap[0]) != 0);
            return hasNews ? Task.CompletedTask : _firstChanged.ToFirstTask(cancellationToken);
        }
    }

    private static int Compare(T a, T b) => default(TComparer).Compare(a.State.Priority, b.State.Priority);

    /// <summary>
    /// The cast turns -1 into 4294967295, beyond any Count. Equals turns away an element that was
    /// never queued, whose default index 0 names another's slot.
    /// </summary>
    private int IndexOf(T elem) => elem.State.Index is var index && (uint)index < Count && _heap[index].Equals(elem) ? index : -1;

    private void AnnounceIf(bool hasFirstChanged)
    {
        if (hasFirstChanged)
        {
            _firstChanged.OnNext(null);
        }
    }

    private void RemoveAt(int index)
    {
        var (removed, last) = (_heap[index], _heap[Count - 1]);
        Swap(removed, last);
        _heap.RemoveLast();
        removed.State.Index = -1;
        // With slot 1 of five removed, the last element has moved from 4 to 1 and may have to go
        // either way. Removing the last slot leaves nothing to settle.
        if (index < Count)
        {
            Settle(last);
        }
    }

    /// <summary>Moves the element up or down to where it belongs. It passes no equal one.</summary>
    private void Settle(T elem)
    {
        while (elem.State.Index > 0 && _heap[(elem.State.Index - 1) / 2] is var parent && Compare(elem, parent) > 0)
        {
            Swap(elem, parent);
        }

        while (GreaterChild(elem) is { } child && Compare(elem, child) < 0)
        {
            Swap(elem, child);
        }
    }

    private T? GreaterChild(T elem)
    {
        // Slot 1 has its children in 3 and 4; with a Count of 4 only the left one exists. Of equal
        // children the left is taken.
        var left = 2 * elem.State.Index + 1;
        return left >= Count ? null : _heap[left + 1 < Count && Compare(_heap[left], _heap[left + 1]) < 0 ? left + 1 : left];
    }

    /// <summary>
    /// The indices change hands first, because each element is then written to the slot that its
    /// new index names.
    /// </summary>
    private void Swap(T a, T b)
    {
        (a.State.Index, b.State.Index) = (b.State.Index, a.State.Index);
        (_heap[a.State.Index], _heap[b.State.Index]) = (a, b);
    }
}

/// <summary>A queue whose elements are their own priorities.</summary>
public sealed class PriorityQueue<T>() : PriorityQueue<T, T, ComparableComparer<T>>(128)
    where T : class, IComparable<T>, IEquatable<T>, IPriorityQueueItem<T>;
