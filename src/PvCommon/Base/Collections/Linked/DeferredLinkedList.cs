namespace PvCommon.Collections;

/// <summary>A list that may be changed during a walk: what is added or removed waits in a side chain for <see cref="Flush"/>.</summary>
public sealed class DeferredLinkedList<T>
    where T : class
{
    private readonly Node<T> _items = new(null!, null);
    private readonly Node<T> _outgoings = new(null!, null);
    private readonly Node<T> _incomings = new(null!, null);

    public int Count { get; private set; }

    public int OutgoingCount { get; private set; }

    public int IncomingCount { get; private set; }

    public bool IsDirty => OutgoingCount != 0 || IncomingCount != 0;

    public IEnumerable<T> Items => _items.Items();

    public IEnumerable<T> Outgoings => _outgoings.Items();

    public IEnumerable<T> Incomings => _incomings.Items();

    public Iterator<T> First => _items.First();

    public void Add(INode<T> node)
    {
        _incomings.Add(node);
        IncomingCount++;
    }

    /// <summary>Gives the place of the next item.</summary>
    public Iterator<T> Remove(Iterator<T> it)
    {
        var next = it.Remove();
        Retire(it.Current);
        return next;
    }

    public T? Remove(T item) => Retire(_items.Remove(item));

    public T? Remove(Func<T, bool> predicate) => Retire(_items.Remove(predicate));

    /// <summary>Hands the node itself to the other list, and gives the place of the next item.</summary>
    public Iterator<T> Move(Iterator<T> it, DeferredLinkedList<T> to)
    {
        var next = it.Remove();
        Retire(Node.Create(it.Current!));
        to.Add(it.Current!);
        return next;
    }

    public void Clear()
    {
        Prepend(_items, _outgoings);
        (OutgoingCount, Count) = (OutgoingCount + Count, 0);
    }

    /// <summary>Lets go of the removed items, and puts the added ones in front, the latest first.</summary>
    public void Flush()
    {
        _outgoings.ClearAll();
        Prepend(_incomings, _items);
        (Count, IncomingCount, OutgoingCount) = (Count + IncomingCount, 0, 0);
    }

    private static void Prepend(INode<T> from, INode<T> to)
    {
        var last = from;
        while (last.Next != null)
        {
            last = last.Next;
        }

        last.Next = to.Next;
        to.Next = from.Next;
        from.Clear();
    }

    private T? Retire(INode<T>? node)
    {
        if (node != null)
        {
            _outgoings.Add(node);
            OutgoingCount++;
            Count--;
        }

        return node?.Item;
    }
}
