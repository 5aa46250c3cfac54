using System.Security.Cryptography;
using System.Text;
using InGame;
using InGame.FloorBuilder;
using MapGenerator;
using Pelvane.Gloamvale;
using PvCommon.Randoms;

namespace Gloamvale.Tests.Dungeon;

public sealed class RandomMapTests
{
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(-77)]
    [InlineData(int.MaxValue)]
    [InlineData(int.MinValue)]
    public void TheLayoutsGeneratorDrawsLikeTheSeededOneOfTheRuntime(int seed)
    {
        var random = new SubtractiveRandom(seed);
        var oracle = new Random(seed);
        for (var i = 0; i < 500; i++)
        {
            Assert.Equal(oracle.NextDouble(), random.NextDouble());
            Assert.Equal(oracle.Next(1000), random.Next(1000));
            Assert.Equal(oracle.Next(-5, i), random.Next(-5, i));
            Assert.Equal(oracle.Next(int.MinValue, int.MaxValue), random.Next(int.MinValue, int.MaxValue));
        }
    }

    [Theory]
    [InlineData(20, 20, 1)]
    [InlineData(32, 32, 4)]
    [InlineData(48, 40, 8)]
    [InlineData(64, 64, 12)]
    public void EveryRoomAndTheStairsCanBeReachedOnFoot(int cols, int rows, int rooms)
    {
        Parallel.For(0, 3000, seed =>
        {
            var map = BuildMap(cols, rows, rooms, waterRate: seed % 40, seed);
            var floor = new Floor(new MapModel(map, 0, FloorType.Normal));
            var reached = Walk(floor, map.Rooms[0].RoomCellLocs[0]);

            Assert.True(reached[map.StairsLoc.Row, map.StairsLoc.Col], $"Seed {seed}: the stairs are cut off.\n{map}");
            Assert.True(
                map.Rooms.All(room => room.RoomCellLocs.All(loc => reached[loc.Row, loc.Col])),
                $"Seed {seed}: a room is cut off.\n{map}");
        });
    }

    /// <summary>Suspended runs and replays rebuild their floors from seeds: these plans may never change.</summary>
    [Fact]
    public void StoredSeedsGiveTheirFloors()
    {
        var plans = new StringBuilder();
        for (var seed = 0; seed < 200; seed++)
        {
            plans.Append(BuildMap(64, 64, 12, waterRate: 15, seed));
        }

        Assert.Equal("1323F1C46F3D5D36", Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(plans.ToString().ReplaceLineEndings("\n"))))[..16]);
    }

    [Fact]
    public void StairsNeverLieInAPond()
    {
        var drawn = Utils.CreateArray2D(5, 40, MapCell.Wall);
        for (var col = 1; col < 39; col += 2)
        {
            drawn[2, col] = MapCell.Water;
        }

        drawn[2, 20] = drawn[2, 21] = MapCell.Room;

        for (var seed = 0u; seed < 20; seed++)
        {
            Assert.Contains(MapBuilder.BuildFixed(drawn, null, new XorshiftRandom(seed)).StairsLoc, new[] { new Loc(2, 20), new Loc(2, 21) });
        }
    }

    private static MapData BuildMap(int cols, int rows, int rooms, int waterRate, int seed) => FloorBuilder.CreateRandomMap(
        new FloorSetting(new FloorSettingMaster
        {
            FloorColSize = cols,
            FloorRowSize = rows,
            FloorRoomMinCount = rooms,
            FloorRoomMaxCount = rooms,
            DiggingRate = 3,
            WaterRate = waterRate,
        }),
        seed);

    private static bool[,] Walk(Floor floor, Loc start)
    {
        var reached = new bool[floor.Rows, floor.Cols];
        reached[start.Row, start.Col] = true;
        var open = new Stack<Loc>([start]);
        while (open.TryPop(out var loc))
        {
            foreach (var next in loc.Neighbors())
            {
                if (!reached[next.Row, next.Col] && floor.CanAdvance(loc, next, canMoveWater: false))
                {
                    reached[next.Row, next.Col] = true;
                    open.Push(next);
                }
            }
        }

        return reached;
    }
}
