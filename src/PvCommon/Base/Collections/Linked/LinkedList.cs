namespace PvCommon.Collections;

/// <summary>Works on a chain that hangs off a head, which carries no item. Items are compared by identity.</summary>
public static class LinkedList
{
    extension<T>(INode<T> head)
        where T : class
    {
        /// <summary>Follows each link only when the walk gets there.</summary>
        public IEnumerable<T> Items()
        {
            for (var node = head.Next; node != null; node = node.Next)
            {
                yield return node.Item;
            }
        }

        public bool Any() => head.Next != null;

        public Iterator<T> First() => new(head);

        /// <summary>Puts the node in front.</summary>
        public void Add(INode<T> node) => (node.Next, head.Next) = (head.Next, node);

        public Iterator<T> Remove(Iterator<T> it) => it.Remove();

        public INode<T>? Remove(T item) => head.Remove(x => ReferenceEquals(x, item));

        /// <summary>Unlinks the first match and gives its node, or null.</summary>
        public INode<T>? Remove(Func<T, bool> predicate)
        {
            for (var it = head.First(); it.IsValid; it = it.Next())
            {
                if (predicate(it.CurrentItem))
                {
                    it.Remove();
                    return it.Current;
                }
            }

            return null;
        }

        /// <summary>The nodes stay linked among themselves.</summary>
        public void Clear() => head.Next = null;

        public void ClearAll()
        {
            while (head.Next is { } node)
            {
                (head.Next, node.Next) = (node.Next, null);
            }
        }
    }

    /// <summary>Unlinks the current node and gives the place of the one that followed.</summary>
    public static Iterator<T> Remove<T>(this Iterator<T> it)
        where T : class
    {
        (it.Previous.Next, it.Current!.Next) = (it.Current!.Next, null);
        return new(it.Previous);
    }
}
