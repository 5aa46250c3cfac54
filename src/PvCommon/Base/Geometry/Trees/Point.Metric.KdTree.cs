/*
 * Keeps values at points and answers nearest-neighbour and radius queries. Adding, removing and
 * exact lookup go to the shared nodes; both kinds of query go through Collect to Search, which
 * walks down the splits, prunes what can't be wanted and fills a result list. Distances are
 * squared throughout, so a radius is squared before it is compared. The axis of a split follows
 * from its depth, starting at 0 and moving on by Increment, and each recursion must keep to that.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace PvCommon.Geometry;

public abstract partial class Point<T, TArithmetic>
{
    public abstract partial class Dimension<TArray, TArrayAccessor>
    {
        public abstract partial class Metric<TMetric>
        {
            /// <summary>Maps points to values and finds the nearest ones. Only <see cref="Balance"/> balances it.</summary>
            public sealed class KdTree<TValue>(AddDuplicateBehavior addDuplicateBehavior = AddDuplicateBehavior.Skip)
                : IEnumerable<(TArray Point, TValue Value)>
            {
                public static readonly int Dimension = TArrayAccessor.Length;

                /// <summary>
                /// A coordinate equal to the split belongs to the left, the side that Search.Visit
                /// also enters first on a tie.
                /// </summary>
                private readonly Nodes<TValue> _nodes = new(tiesGoLeft: true);

                /// <summary>
                /// The metric is used through its default value, so it can't carry settings of its
                /// own.
                /// </summary>
                public TMetric Metric => default;

                public AddDuplicateBehavior AddDuplicateBehavior => addDuplicateBehavior;

                public int Count => _nodes.Count;

                public static NearestNeighbourList<(TArray Point, TValue Value), T>.List CreateNearestNeighbourList(
                    int maxCount = int.MaxValue, int capacity = NearestNeighbourList<TValue, T>.DefaultCapacity) => new(maxCount, capacity);

                public static NearestNeighbourList<(TArray Point, TValue Value), T>.UnlimitedList CreateUnlimitedList(
                    int capacity = NearestNeighbourList<TValue, T>.DefaultCapacity) => new(capacity);

                /// <summary>False when the point was there already and is skipped.</summary>
                public bool Add(TArray point, TValue value)
                {
                    // A missing point is inserted by this call already, with only its value still
                    // to be set. An existing node comes back unchanged.
                    var node = _nodes.GetOrAdd(point, out var isNew);
                    if (isNew || AddDuplicateBehavior == AddDuplicateBehavior.Update)
                    {
                        node.Value = value;
                        return true;
                    }

                    // Only duplicates get here, and Update has been dealt with above.
                    return AddDuplicateBehavior switch
                    {
                        AddDuplicateBehavior.Skip => false,
                        AddDuplicateBehavior.Error => throw new DuplicateNodeError(),
                        _ => throw new InvalidOperationException("Unexpected AddDuplicateBehavior"),
                    };
                }

                public void RemoveAt(TArray point) => _nodes.Remove(point);

                public void Clear() => _nodes.Clear();

                public bool TryFindValueAt(TArray point, [MaybeNullWhen(false)] out TValue value)
                {
                    var node = _nodes.Find(point);
                    value = node is null ? default : node.Value;
                    return node != null;
                }

                /// <summary>
                /// A stored default value looks the same as a missing point; TryFindValueAt tells
                /// them apart.
                /// </summary>
                public TValue? FindValueAt(TArray point) => TryFindValueAt(point, out var value) ? value : default;

                public bool TryFindValue(TValue value, out TArray point)
                {
                    // Values have no order in the tree, so this searches node by node. When
                    // several points hold an equal value, the first in level order wins.
                    var node = _nodes.Root?.InLevelOrder().Find(x => EqualityComparer<TValue>.Default.Equals(x.Value, value));
                    point = node?.Point ?? default;
                    return node != null;
                }

                /// <summary>
                /// The default point may also be a real key; TryFindValue tells whether there was a
                /// match.
                /// </summary>
                public TArray FindValue(TValue value) => TryFindValue(value, out var point) ? point : default;

                /// <summary>The nearest first.</summary>
                public (TArray Point, TValue Value)[] GetNearestNeighbours(TArray point, int count = int.MaxValue)
                {
                    if (count < 0)
                    {
                        throw new ArgumentException("Number of neighbors cannot be negative");
                    }

                    // The default count is int.MaxValue, and count also becomes the capacity of
                    // the list, so it is first cut to what the tree holds.
                    count = Math.Min(count, Count);
                    // A list for 0 entries counts as full while empty, and Search would ask it for
                    // a furthest distance that it can't give.
                    if (count == 0)
                    {
                        return [];
                    }

                    var results = CreateNearestNeighbourList(count, capacity: count);
                    GetNearestNeighbours(point, results);
                    return results.GetSortedArray();
                }

                /// <summary>
                /// MaxValue goes in as a radius that is squared already; multiplying it by itself
                /// could overflow. Only the list's own limit is then meant to narrow the search.
                /// </summary>
                public void GetNearestNeighbours(TArray point, NearestNeighbourList<(TArray Point, TValue Value), T>.INearestNeighbourList results) =>
                    Collect(point, TArithmetic.MaxValue, results);

                /// <summary>What lies within the radius or on it, the nearest first.</summary>
                public (TArray Point, TValue Value)[] RadialSearch(TArray center, T radius, int maxCapacity = int.MaxValue)
                {
                    // When more than maxCapacity points lie within the radius, the list keeps the
                    // nearest of them.
                    var results = CreateNearestNeighbourList(maxCapacity);
                    RadialSearch(center, radius, results);
                    return results.GetSortedArray();
                }

                /// <summary>
                /// A radius of 5 becomes 25, to match what DistanceSquared returns.
                /// </summary>
                public void RadialSearch(TArray center, T radius, NearestNeighbourList<(TArray Point, TValue Value), T>.INearestNeighbourList results) =>
                    Collect(center, TArithmetic.Multiply(radius, radius), results);

                /// <summary>Builds the tree anew with the medians as its splits.</summary>
                public void Balance()
                {
                    // The entries must be copied out before Clear, because the enumeration reads
                    // the live nodes.
                    var entries = this.ToArray();
                    Clear();
                    AddBalanced(entries, 0);
                }

                public IEnumerator<(TArray Point, TValue Value)> GetEnumerator()
                {
                    foreach (var node in _nodes.InPreOrder())
                    {
                        yield return (node.Point, node.Value);
                    }
                }

                IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

                /// <summary>One line for each node and each empty side, indented by its depth.</summary>
                public override string ToString() => _nodes.Root is null ? "" : Dump(new(), _nodes.Root, 1).ToString();

                private static StringBuilder Dump(StringBuilder text, Node<TValue>? node, int indent)
                {
                    // For an empty side this writes just the line end that closes the "L " or "R "
                    // put before it.
                    text.AppendLine(node?.ToString());
                    if (node != null)
                    {
                        Dump(text.Append('\t', indent).Append("L "), node.Left, indent + 1);
                        Dump(text.Append('\t', indent).Append("R "), node.Right, indent + 1);
                    }

                    return text;
                }

                /// <summary>
                /// An empty tree leaves the results untouched.
                /// </summary>
                private void Collect(TArray target, T radiusSquared, NearestNeighbourList<(TArray Point, TValue Value), T>.INearestNeighbourList results)
                {
                    if (_nodes.Root != null)
                    {
                        new Search(target, radiusSquared, results).Visit(_nodes.Root, 0);
                    }
                }

                private void AddBalanced((TArray Point, TValue Value)[] entries, int axis)
                {
                    if (entries.Length == 0)
                    {
                        return;
                    }

                    var sorted = entries.OrderBy(x => At(x.Point, axis)).ToArray();
                    // Halves round to the even number, so 7 entries pick index 3, 5 pick index 1
                    // and 4 pick index 1. A single entry would give -1 without the lower limit of
                    // 0.
                    var middle = Math.Max(0, (int)Math.Round(sorted.Length / 2.0) - 1);
                    // The median goes in before both halves, so that it becomes the split above
                    // them. Add finds each place by itself, so a tie from the upper half still
                    // ends up on the left.
                    Add(sorted[middle].Point, sorted[middle].Value);
                    AddBalanced(sorted[..middle], Increment(axis));
                    AddBalanced(sorted[(middle + 1)..], Increment(axis));
                }

                /// <summary>
                /// Holds the state of one query. The recursion runs on this same instance, so a
                /// limit tightened in one subtree also prunes the next; visiting on a copy would
                /// lose that.
                /// </summary>
                private struct Search(
                    TArray target, T radiusSquared, NearestNeighbourList<(TArray Point, TValue Value), T>.INearestNeighbourList results)
                {
                    // Kept here, because asking the list at every node would cost more than measuring does.
                    private T? _furthestOfFullList = results.IsFull ? results.FurtherestDistance : null;
                    private TArray _target = target;

                    public void Visit(Node<TValue> node, int axis)
                    {
                        var (own, split) = (TArrayAccessor.At(ref _target, axis), TArrayAccessor.At(ref node.Point, axis));
                        var (nearer, further) = own.CompareTo(split) <= 0 ? (node.Left, node.Right) : (node.Right, node.Left);
                        if (nearer != null)
                        {
                            // The target's own side goes first, because close entries found early
                            // tighten the limit before the other side is tested.
                            Visit(nearer, Increment(axis));
                        }

                        // Neither the node nor anything beyond it is nearer than its split.
                        if (!IsWanted(default(TMetric) is IAxisMetric<T> metric ? metric.LeastDistanceSquared(own, split, axis) : MeasureTo(split, axis)))
                        {
                            // With the target at 10 and the split at 4, ManhattanMetric gives at
                            // least 36, so a full list whose furthest entry is at 25 ends the
                            // visit here.
                            return;
                        }

                        if (further != null)
                        {
                            Visit(further, Increment(axis));
                        }

                        // The node itself is measured last, so when the list is full, an equally
                        // far entry from its subtrees stays in its place.
                        var distance = default(TMetric).DistanceSquared(node.Point, _target);
                        // The limit changes only when an entry was kept and the list is full,
                        // either just filled or with its furthest entry replaced.
                        if (IsWanted(distance) && results.Add((node.Point, node.Value), distance) && results.IsFull)
                        {
                            _furthestOfFullList = results.FurtherestDistance;
                        }
                    }

                    /// <summary>
                    /// For a metric without a bound by axis, this measures to the target's
                    /// projection onto the split: target (3, 7) with split 5 on axis 0 gives the
                    /// foot (5, 7).
                    /// </summary>
                    private readonly T MeasureTo(T split, int axis)
                    {
                        var foot = _target;
                        TArrayAccessor.At(ref foot, axis) = split;
                        return default(TMetric).DistanceSquared(foot, _target);
                    }

                    /// <summary>
                    /// An equal distance is refused by a full list, which would not keep it anyway,
                    /// but accepted at the radius, whose edge counts as inside. Until the list is
                    /// full, only the radius decides.
                    /// </summary>
                    private readonly bool IsWanted(T distance) =>
                        (_furthestOfFullList is not { } furthest || distance.CompareTo(furthest) < 0) && distance.CompareTo(radiusSquared) <= 0;
                }
            }
        }
    }
}
