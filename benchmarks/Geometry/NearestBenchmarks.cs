using BenchmarkDotNet.Attributes;
using PvCommon.Geometry;
using Spot = PvCommon.Geometry.Fixed2<float>.Array;

namespace Benchmarks.Geometry;

/// <summary>The tree has to find the nearest of 100,000 points at least 100 times as fast as a scan.</summary>
public class NearestBenchmarks
{
    private readonly Random _random = new(1);
    private readonly Spot[] _points = new Spot[100_000];
    private readonly Float._2.Euclidean.KdTree<int> _tree = [];

    public NearestBenchmarks()
    {
        for (var i = 0; i < _points.Length; i++)
        {
            _tree.Add(_points[i] = Anywhere(), i);
        }

        _tree.Balance();
    }

    [Benchmark]
    public int Scan()
    {
        var target = Anywhere();
        var (nearest, least) = (0, float.MaxValue);
        for (var i = 0; i < _points.Length; i++)
        {
            var (x, y) = (_points[i].Item1 - target.Item1, _points[i].Item2 - target.Item2);
            if (x * x + y * y < least)
            {
                (nearest, least) = (i, x * x + y * y);
            }
        }

        return nearest;
    }

    [Benchmark(Baseline = true)]
    public int Tree() => _tree.GetNearestNeighbours(Anywhere(), 1)[0].Value;

    private Spot Anywhere() => (_random.NextSingle(), _random.NextSingle());
}
