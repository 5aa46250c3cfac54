using BenchmarkDotNet.Attributes;
using InGame;
using InGame.FloorBuilder;
using Pelvane.Gloamvale;

namespace Benchmarks.Dungeon;

/// <summary>A floor has to be there before the player notices the change: well under 5 ms.</summary>
public class FloorBenchmarks
{
    private static readonly FloorSetting Setting = new(new FloorSettingMaster
    {
        FloorColSize = 64,
        FloorRowSize = 64,
        FloorRoomMinCount = 12,
        FloorRoomMaxCount = 12,
        DiggingRate = 3,
        WaterRate = 15,
    });

    private int _seed;

    [Benchmark]
    public MapModel BuildLargeFloor() => new(FloorBuilder.CreateRandomMap(Setting, _seed++), 0, FloorType.Normal);
}
