/*
 * Compares k-d trees with plain collections that are searched by scanning. Random additions and
 * removals go to the tree and to the plain copy alike, and after each step the searches on both
 * must agree. CompareWithScan does this for the three-axis trees, with the metric's squared
 * distance passed in as a function; the box and geographic tests have loops of their own. Small
 * hand-made trees cover invalid points, balancing and the bounded neighbour list.
 */
using PvCommon.Geometry;
using PvCommon.Mathematics;
using Cell = PvCommon.Geometry.Fixed3<int>.Array;

namespace PvCommon.Tests.Base.Geometry;

public class KdTreeTests
{
    /// <summary>
    /// The fixed seed makes failures repeatable; xUnit creates a new instance for each test, so the
    /// tests don't disturb each other's sequence.
    /// </summary>
    private readonly Random _random = new(1);

    [Fact]
    public void EuclideanSearchesAgreeWithAScan() =>
        CompareWithScan(new Int._3.Euclidean.KdTree<int>(AddDuplicateBehavior.Update), d => d.Sum(x => x * x));

    /// <summary>
    /// The sum is squared because searches compare squared distances, also where the metric itself
    /// has no squares.
    /// </summary>
    [Fact]
    public void ManhattanSearchesAgreeWithAScan() => CompareWithScan(new Int._3.Manhattan.KdTree<int>(), d => d.Sum() * d.Sum());

    [Fact]
    public void ChebyshevSearchesAgreeWithAScan() => CompareWithScan(new Int._3.Chebyshev.KdTree<int>(), d => d.Max() * d.Max());

    [Fact]
    public void SearchesByACallersMetricAgreeWithAScan() =>
        CompareWithScan(new Int._3.Metric<FlattenedMetric>.KdTree<int>(), d => d[0] * d[0] + d[1] * d[1]);

    [Fact]
    public void TheNearestPlaceIsFoundAcrossTheDateLineAndThePoles()
    {
        // Latitude runs from -90 to 90 and longitude from -180 to 180, so some places lie close
        // together across the date line.
        GeoLocation Anywhere() => new(_random.NextSingle() * 180 - 90, _random.NextSingle() * 360 - 180);
        var places = Enumerable.Range(0, 300).Select(_ => Anywhere()).ToList();
        var tree = new Float.Geo.Geodesics.KdTree<GeoLocation>();
        places.ForEach(x => tree.Add(x, x));

        // Targets are the held places themselves, then as many new ones.
        foreach (var target in places.Concat(places.Select(_ => Anywhere())))
        {
            Assert.Equal(places.MinBy(x => tree.Metric.DistanceSquared(x, target)), tree.GetNearestNeighbours(target, 1)[0].Value);
        }

        // The distance of a place to itself may be off by rounding, but a NaN or a negative number
        // fails here.
        Assert.All(places, x => Assert.InRange(tree.Metric.DistanceSquared(x, x), 0, 1e-6));
        // One degree of arc is about 111.19 kilometres.
        Assert.Equal(111.18957696, GeoUtils.Distance(0, 0, 0, 1, 'K'), 1e-6);
    }

    [Fact]
    public void BoxesAgreeWithAScan()
    {
        // The dictionary holds how often a key was added, and is the truth for both trees.
        var (cells, points, plain) = (new KdTreeInt2<int>(), new KdTreeFloat2<int>(), new Dictionary<IntVector, int>());
        IntVector Any() => new(_random.Next(-5, 6), _random.Next(-5, 6));
        for (var step = 0; step < 5000; step++)
        {
            var key = Any();
            // Phases of 500 steps alternate: in steps 0 to 499 two of three steps add, in steps
            // 500 to 999 none does. The trees are thus filled and drained several times.
            if (_random.Next(3) < (step / 500 % 2 == 0 ? 2 : 0))
            {
                // The callback changes the stored count in place; a new key starts from 0 and ends
                // at 1.
                cells.Add(key, (_, ref count) => count++);
                points.Add(1f * key, plain[key] = plain.GetValueOrDefault(key) + 1);
            }
            else
            {
                // The callback returns whether the entry should go, so a key added twice survives
                // the first removal with count 1.
                cells.Remove(key, (_, ref count) => --count == 0);
                // This tree drops the entry whole, so a count above 1 has to be added again,
                // lowered by one.
                points.Remove(1f * key);
                if (plain.Remove(key, out var count) && count > 1)
                {
                    points.Add(1f * key, plain[key] = count - 1);
                }
            }

            // The corners are drawn independently. If min exceeds max on an axis, the scan finds
            // nothing and neither may the trees.
            var (min, max) = (Any(), Any());
            var inside = plain.Where(x => min.X <= x.Key.X && x.Key.X <= max.X && min.Y <= x.Key.Y && x.Key.Y <= max.Y);
            // Sorted texts are compared, since the order in which a tree yields its entries is not
            // part of the check.
            var expected = inside.Select(x => $"{(x.Key, x.Value)}").Order().ToList();
            Assert.Equal(expected, cells.Range(new(min, max)).Select(x => $"{x}").Order());
            Assert.Equal(expected, points.Range(new(1f * min, 1f * max)).Select(x => $"{x}").Order());
            Assert.Equal((plain.Count, plain.ContainsKey(min)), (cells.Count, cells.Contains(min)));
        }
    }

    [Fact]
    public void AnInvalidPointIsHeldButHidesNoOther()
    {
        var tree = new KdTreeFloat2<int>();
        tree.Add(Vector.Invalid, 1);
        tree.Add(new(1, 1), 2);
        // Removing the invalid point has no effect, as the next assertion shows.
        tree.Remove(Vector.Invalid);

        Assert.True(tree.Contains(Vector.Invalid));
        Assert.Equal([(new(1, 1), 2)], tree.Range(new(new(0, 0), new(2, 2))));
        Assert.Empty(tree.Range(new(Vector.Invalid, new(2, 2))));
    }

    [Fact]
    public void BalancingPutsTheMedianOnTop()
    {
        var tree = new Int._1.Euclidean.KdTree<string?>(AddDuplicateBehavior.Error) { { 1, "a" }, { 2, "b" }, { 3, null } };
        // The refused duplicate must leave "b" in place; the dump below would show a change.
        Assert.Throws<DuplicateNodeError>(() => tree.Add(2, "c"));
        Assert.Throws<ArgumentException>(() => tree.GetNearestNeighbours(0, -1));
        tree.Balance();

        // Each node prints its key and value, then its left and right child one tab deeper.
        // Missing children leave an empty line.
        Assert.Equal(
            "2\tb\n\tL 1\ta\n\t\tL \n\t\tR \n\tR 3\tnull\n\t\tL \n\t\tR \n", tree.ToString().ReplaceLineEndings("\n"));
    }

    [Fact]
    public void ABoundedListKeepsTheEarlierOfTwoEquallyFarEntries()
    {
        var list = new NearestNeighbourList<char, int>.List(2);
        // With room for two, 'c' at 4 pushes out 'a' at 5. 'd' is also at 4, no nearer than the
        // furthest entry, and is refused.
        Assert.Equal([true, true, true, false], new[] { ('a', 5), ('b', 1), ('c', 4), ('d', 4) }.Select(x => list.Add(x.Item1, x.Item2)));
        Assert.Equal("bc", new string(list.GetSortedArray()));
        // Taking the sorted array has emptied the list.
        Assert.Equal("Queue is empty", Assert.Throws<InvalidOperationException>(() => list.FurtherestDistance).Message);
    }

    /// <summary>
    /// Runs 3000 random steps on the tree and a list. The function receives the absolute
    /// differences on the three axes and must return the square of the distance that the tree's
    /// metric means.
    /// </summary>
    private void CompareWithScan<TMetric>(Int._3.Metric<TMetric>.KdTree<int> tree, Func<int[], int> squareOfDifferences)
        where TMetric : struct, IMetric<int, Cell>
    {
        List<(Cell Point, int Value)> plain = [];
        // There are only 7 * 7 * 3 = 147 places, so points often meet one that is already held.
        Cell Any() => (_random.Next(-3, 4), _random.Next(-3, 4), _random.Next(3));
        // Steps serve as values and start at 1, because FindValueAt answers 0 for a missing point.
        for (var step = 1; step <= 3000; step++)
        {
            var point = Any();
            var index = plain.FindIndex(x => x.Point.Equals(point));
            Assert.Equal(index < 0 ? 0 : plain[index].Value, tree.FindValueAt(point));
            // Of 200 draws, 1 clears, 4 balance, 65 remove and 130 add.
            switch (_random.Next(200))
            {
                case 0:
                    tree.Clear();
                    plain.Clear();
                    break;
                case < 5:
                    tree.Balance();
                    break;
                case < 70:
                    tree.RemoveAt(point);
                    plain.RemoveAll(x => x.Point.Equals(point));
                    break;
                case var _ when index >= 0 && tree.AddDuplicateBehavior == AddDuplicateBehavior.Skip:
                    Assert.False(tree.Add(point, step));
                    break;
                default:
                    Assert.True(tree.Add(point, step));
                    // A replaced entry moves to the end, which keeps the list in ascending order
                    // of value; the comparison of values below needs that.
                    plain.RemoveAll(x => x.Point.Equals(point));
                    plain.Add((point, step));
                    Assert.Equal(point, tree.FindValue(step));
                    break;
            }

            var (target, count, radius) = (Any(), _random.Next(6), _random.Next(4));
            int Distance((Cell Point, int Value) x) => squareOfDifferences(
                [Math.Abs(x.Point.Item1 - target.Item1), Math.Abs(x.Point.Item2 - target.Item2), Math.Abs(x.Point.Item3 - target.Item3)]);
            // Distances are compared instead of points, since either of two equally far points is
            // a right answer.
            var scan = plain.Select(Distance).Order().ToList();
            Assert.Equal(scan.Take(count), tree.GetNearestNeighbours(target, count).Select(Distance));
            // A point exactly on the radius belongs to the result, and results come nearest first.
            Assert.Equal(scan.Where(x => x <= radius * radius), tree.RadialSearch(target, radius).Select(Distance));
            Assert.Equal(plain.Select(x => x.Value), tree.Select(x => x.Value).Order());
            Assert.Equal(plain.Count, tree.Count);
        }
    }

    /// <summary>The third axis doesn't count.</summary>
    private readonly struct FlattenedMetric : IMetric<int, Cell>
    {
        /// <summary>
        /// (1, 1, 0) and (1, 1, 2) are at distance 0 here, yet remain separate points in the tree.
        /// </summary>
        public int DistanceSquared(Cell a, Cell b) => new IntVector(a.Item1 - b.Item1, a.Item2 - b.Item2).LengthSquared;
    }
}
