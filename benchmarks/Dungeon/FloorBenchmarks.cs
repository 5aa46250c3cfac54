using BenchmarkDotNet.Attributes;
using InGame;
using MapGenerator;
using PvCommon.Randoms;

namespace Benchmarks.Dungeon;

/// <summary>A floor has to be there before the player notices the change: well under 5 ms.</summary>
public class FloorBenchmarks
{
    private int _seed;

    [Benchmark]
    public MapModel BuildLargeFloor()
    {
        var seed = _seed++;
        var layout = RandomMapGenerator.GenerateRandomMap(
            new RandomMapParams(new MapGenerator.Size(64, 64), 12, 3), new SubtractiveRandom(seed));
        var (trimmed, _) = Utils.TrimMargin(layout);
        var map = MapBuilder.Build(Utils.WithMargin(trimmed, 5, 4), null, 15, new XorshiftRandom((uint)seed));
        return new MapModel(map, 0, FloorType.Normal);
    }
}
