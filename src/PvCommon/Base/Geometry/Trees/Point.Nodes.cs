namespace PvCommon.Geometry;

public abstract partial class Point<T, TArithmetic>
{
    public abstract partial class Dimension<TArray, TArrayAccessor>
    {
        private sealed class Node<TValue>(TArray point, TValue value)
        {
            public TArray Point = point;
            public TValue Value = value;
            public Node<TValue>? Left;
            public Node<TValue>? Right;

            /// <summary>This node and all below it, level by level.</summary>
            public List<Node<TValue>> InLevelOrder()
            {
                List<Node<TValue>> nodes = [this];
                for (var i = 0; i < nodes.Count; i++)
                {
                    nodes.AddRange(new[] { nodes[i].Left, nodes[i].Right }.OfType<Node<TValue>>());
                }

                return nodes;
            }

            public override string ToString() =>
                string.Concat(Enumerable.Range(0, TArrayAccessor.Length).Select(axis => $"{At(Point, axis)}\t")) + (Value?.ToString() ?? "null");
        }

        /// <summary>The nodes of either kind of tree. Each level splits by the next axis, and no point is held twice.</summary>
        /// <param name="tiesGoLeft">Where a point goes that ties on a node's axis: left, or where the following axes say.</param>
        private sealed class Nodes<TValue>(bool tiesGoLeft)
        {
            private Node<TValue>? _root;

            public Node<TValue>? Root => _root;

            public int Count { get; private set; }

            public Node<TValue>? Find(TArray point) => Link(point);

            public Node<TValue> GetOrAdd(TArray point, out bool isNew)
            {
                ref var link = ref Link(point);
                isNew = link is null;
                Count += isNew ? 1 : 0;
                return link ??= new(point, default!);
            }

            public void Remove(TArray point)
            {
                ref var link = ref Link(point);
                if (link is null)
                {
                    return;
                }

                var orphans = link.InLevelOrder().Skip(1);
                link = null;
                Count--;
                foreach (var node in orphans)
                {
                    node.Left = node.Right = null;
                    Link(node.Point) = node;
                }
            }

            public void Clear() => (_root, Count) = (null, 0);

            /// <summary>Each node before its left and then its right side, without the sides that lie outside the box.</summary>
            public IEnumerable<Node<TValue>> InPreOrder(Rect? within = null)
            {
                // A stack of our own, since sorted points make a tree as deep as it is large.
                Stack<(Node<TValue>? Node, int Axis)> pending = new([(_root, 0)]);
                while (pending.TryPop(out var next))
                {
                    if (next is not ({ } node, var axis))
                    {
                        continue;
                    }

                    yield return node;
                    if (within is null || Compare(within.Value.MaxPoint, node.Point, axis) >= 0)
                    {
                        pending.Push((node.Right, Increment(axis)));
                    }

                    if (within is null || Compare(within.Value.MinPoint, node.Point, axis) <= 0)
                    {
                        pending.Push((node.Left, Increment(axis)));
                    }
                }
            }

            /// <summary>The link that holds the point, or the empty one where it belongs.</summary>
            private ref Node<TValue>? Link(TArray point)
            {
                ref var link = ref _root;
                for (var axis = 0; link != null && !FixedArray<T, TArray, TArrayAccessor>.Equals(point, link.Point); axis = Increment(axis))
                {
                    link = ref GoesLeft(point, link.Point, axis) ? ref link.Left : ref link.Right;
                }

                return ref link;
            }

            private bool GoesLeft(TArray point, TArray split, int axis)
            {
                for (var i = 1; !tiesGoLeft && i < TArrayAccessor.Length && Compare(point, split, axis) == 0; i++)
                {
                    axis = Increment(axis);
                }

                return Compare(point, split, axis) <= 0;
            }
        }
    }
}
