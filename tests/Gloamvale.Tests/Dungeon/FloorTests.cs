/*
 * Checks the rules of a floor on small drawn maps: steps and blows, sight, rooms and their doors,
 * figures of two by two cells, and the minimap's memory. Read turns rows of text into a Floor, and
 * locations are given as row and column counted from 0. Most tests share one static floor, so a
 * test that marks cells as visited makes its own MapModel from the same data.
 */
using InGame;
using PvCommon.Randoms;

namespace Gloamvale.Tests.Dungeon;

public sealed class FloorTests
{
    // Two rooms joined by a passage; water in the first one's corner.
    private static readonly Floor Floor = Read(
        "###########",
        "#~..#######",
        "#...+++...#",
        "#..#######.",
        "###########");

    /// <summary>
    /// A diagonal step is stopped by a wall beside it but not by water: (2, 3) to (3, 2) touches
    /// the wall at (3, 3), while (1, 2) to (2, 1) touches only the water at (1, 1).
    /// </summary>
    [Theory]
    [InlineData(2, 1, 2, 2, true)]
    [InlineData(2, 1, 1, 1, false)] // water
    [InlineData(2, 2, 3, 3, false)] // a wall
    [InlineData(2, 3, 3, 2, false)] // past a wall's corner
    [InlineData(1, 2, 2, 1, true)] // past water
    [InlineData(2, 1, 2, 3, false)] // two cells
    public void StepsGoAroundWallsAndWater(int row, int col, int toRow, int toCol, bool isFree) =>
        Assert.Equal(isFree, Floor.CanAdvance(new Loc(row, col), new Loc(toRow, toCol), canMoveWater: false));

    [Fact]
    public void SwimmersStepOnWaterAndEverybodyStrikesOverIt()
    {
        Assert.True(Floor.CanAdvance(new Loc(2, 1), Dir.N, canMoveWater: true));
        // North of (2, 1) is the water cell, which stops a walker's step but not a blow.
        Assert.True(Floor.CanDirectAttack(new Loc(2, 1), Dir.N));
        Assert.False(Floor.CanDirectAttack(new Loc(2, 3), Dir.SW));
    }

    /// <summary>
    /// In a passage sight reaches two cells ahead or beside, but not behind. From a room its door
    /// at (2, 4) is seen even when facing away, yet no passage cell after it.
    /// </summary>
    [Theory]
    [InlineData(2, 5, Dir.E, 2, 7, true)]
    [InlineData(2, 5, Dir.E, 2, 3, false)] // behind
    [InlineData(2, 5, Dir.N, 2, 7, true)] // beside
    [InlineData(2, 5, Dir.E, 2, 8, false)] // too far
    [InlineData(1, 2, Dir.W, 2, 4, true)] // the room's door
    [InlineData(1, 2, Dir.E, 2, 5, false)] // the passage behind it
    public void PassagesHideWhatRoomsShow(int row, int col, Dir front, int toRow, int toCol, bool isSeen) =>
        Assert.Equal(isSeen, Floor.InSight(new Loc(row, col), front, new Loc(toRow, toCol), 2));

    [Fact]
    public void ADoorWithinTheNextRoomsBlockBelongsToThatRoom()
    {
        var floor = Read(
            "###########",
            "#.++.######",
            "####.###.##",
            "##...######",
            "###########");

        // The second room spans rows 1 to 3 and columns 2 to 4, so both passage cells lie within
        // its block. (1, 2) belongs to it although it also touches the first room.
        Assert.Equal([0, 1, 1], new[] { 1, 2, 3 }.Select(col => floor.FindRoomIncludingOuterEntrance(new Loc(1, col))!.Id));
    }

    [Fact]
    public void BigOnesStayInTheirRoom()
    {
        // Covers (1, 2), (1, 3), (2, 2) and (2, 3). A step west takes in the water at (1, 1), and
        // a step east runs into the wall at (1, 4).
        var quad = new Figure(new Loc(1, 2), true);
        Assert.True(Floor.CanAdvanceQuad(quad.Loc, Dir.W, canMoveWater: true));
        Assert.False(Floor.CanAdvanceQuad(quad.Loc, Dir.W, canMoveWater: false));
        Assert.False(Floor.CanAdvanceQuad(quad.Loc, Dir.E, canMoveWater: true));
        // The figure is in the list itself, yet its present place does not block its new one.
        Assert.True(Floor.CanPlaceQuadCharacter(quad, new Loc(1, 1), new Loc(3, 1), [quad]));
        // (2, 2) is one of the four cells that the figure would cover from (1, 1), so it cannot be
        // placed.
        Assert.False(Floor.CanPlaceQuadCharacter(quad, new Loc(1, 1), new Loc(2, 2), [quad]));
        // (2, 3) is free floor, but the lower right cell of the big figure is on it.
        Assert.False(Floor.CanPlaceCharacter(new Loc(2, 3), new Loc(3, 1), [quad], disallowWaterCell: true));
    }

    [Fact]
    public void TheMinimapRemembersWhatWasSeen()
    {
        // A model of its own, because visits are remembered in it and would otherwise reach tests
        // that share Floor.
        var map = new MapModel(Floor.Map.MapData, 0, FloorType.Normal);
        var seen = new List<Loc>();
        using var subscription = map.MappingModel.Visited.Subscribe(seen.Add);
        map.MappingModel.VisitRoom(map.Rooms[0], isBlindness: false);
        map.MappingModel.VisitRoom(map.Rooms[0], isBlindness: false);
        map.MappingModel.VisitPassage(new Loc(2, 5), isBlindness: true);
        // Only the door is announced, and only once: the repeated visit and the blind one add
        // nothing.
        Assert.Equal([new Loc(2, 4)], seen);

        map.MappingModel.VisitPassage(new Loc(2, 5), isBlindness: false);
        var stored = map.MappingModel.ToInterruptionData();
        // The first number has a bit for each of the three passage cells, the second one for the
        // first room.
        Assert.Equal([0b111, 0b1], stored);

        var resumed = new MapModel(map.MapData, 0, FloorType.Normal, stored);
        Assert.True(resumed.IsVisited(new Loc(1, 2)));
        Assert.True(resumed.IsVisited(new Loc(2, 6)));
        Assert.False(resumed.IsVisited(new Loc(2, 8)));
    }

    [Fact]
    public void AQuadIsFoundOnEachOfItsCells()
    {
        var quad = new Figure(new Loc(1, 1), true);
        var finder = new LocatableObjectFinder<Figure>([quad, new Figure(new Loc(2, 8), false)], loc => Floor.FindRoom(loc)?.Id);
        Assert.All(quad.Loc.Quad(), loc => Assert.Same(quad, finder.Find(loc)));
        // The figure covers four cells of the room but is listed once.
        Assert.Equal([quad], finder.GetObjects(0));
        // A room id that does not exist gives an empty result and no exception.
        Assert.Empty(finder.GetObjects(7));
    }

    /// <summary>
    /// The grid takes its width from the first row, so rows must be equally long: a longer one
    /// throws, and a shorter one leaves cells unset.
    /// </summary>
    private static Floor Read(params string[] rows)
    {
        var grid = new char[rows.Length, rows[0].Length];
        for (var row = 0; row < rows.Length; row++)
        {
            for (var col = 0; col < rows[row].Length; col++)
            {
                grid[row, col] = rows[row][col];
            }
        }

        // Both maps have a floor cell at (2, 8), the location passed on here. The fixed seed makes
        // each read give the same map.
        return new Floor(new MapModel(MapBuilder.BuildFixed(grid, new Loc(2, 8), new XorshiftRandom(1u)), 0, FloorType.Normal));
    }

    private sealed record Figure(Loc Loc, bool IsQuad) : IWalker
    {
        public bool CanMoveWater => true;
    }
}
