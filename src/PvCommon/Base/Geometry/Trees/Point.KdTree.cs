/*
 * Offers a map from points to values over a shared node structure. Writes go through GetOrAdd,
 * which hands out the value's place in the node, and box queries go through Within.
 */
namespace PvCommon.Geometry;

public abstract partial class Point<T, TArithmetic>
{
    public abstract partial class Dimension<TArray, TArrayAccessor>
    {
        /// <summary>Maps points to values and finds those inside a box. It never balances itself.</summary>
        public sealed class KdTree<TValue>
        {
            private readonly Nodes<TValue> _nodes = new(tiesGoLeft: false);

            public int Count => _nodes.Count;

            public bool IsEmpty => Count == 0;

            /// <summary>Replaces the value when the key is there already.</summary>
            public void Add(TArray key, TValue value) => GetOrAdd(key) = value;

            public bool Contains(TArray p) => _nodes.Find(p) != null;

            public void Remove(TArray key) => _nodes.Remove(key);

            public List<(TArray Key, TValue Value)> Range(Rect rect) => [.. Within(rect)];

            /// <summary>
            /// Appends, so entries already in the list stay.
            /// </summary>
            public void Range(Rect rect, List<(TArray Key, TValue Value)> results) => results.AddRange(Within(rect));

            /// <summary>
            /// The caller writes straight into the node through this reference; a missing key is
            /// added first.
            /// </summary>
            internal ref TValue GetOrAdd(TArray key) => ref _nodes.GetOrAdd(key, out _).Value;

            /// <summary>
            /// The filters run only while the caller enumerates, so the tree must not change until
            /// that ends.
            /// </summary>
            internal IEnumerable<(TArray Key, TValue Value)> Within(Rect rect) =>
                _nodes.InPreOrder(rect).Where(x => rect.Contains(x.Point)).Select(static x => (x.Point, x.Value));
        }
    }
}
