/*
 * Checks how FixedFloorReader turns comma-separated drawings into a map and into lists of enemies,
 * items and traps. Surrounding walls are cut off the drawing, and a margin of 10 rows and 4
 * columns is put around the rest. Expected locations are therefore drawn positions plus (10, 4),
 * once the cut is taken into account.
 */
using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Tests.Dungeon;

public sealed class FixedFloorTests
{
    private const string Room =
        """
        -1,-1,-1,-1,-1
        -1,0,0,0,-1
        -1,0,120,0,-1
        -1,0,0,96,-1
        -1,-1,-1,-1,-1
        """;

    [Fact]
    public void ADrawnRoomIsCutOutAndWalledIn()
    {
        var map = new FixedFloorReader(new FixedFloorMaster { MapData = Room }).ReadMapData();

        // The 3 by 3 room gains the margin on both sides: 3 + 20 rows and 3 + 8 columns.
        Assert.Equal((23, 11), (map.Map.GetLength(0), map.Map.GetLength(1)));
        // 120 is drawn at (2, 2), which is (1, 1) after the cut and (11, 5) with the margin. 96
        // lands at (12, 6) likewise.
        Assert.Equal((new Loc(11, 5), new Loc(12, 6)), (map.PlayerLoc, map.StairsLoc));
        Assert.Equal(9, map.Map.Cast<char>().Count(cell => cell == MapCell.Room));
        Assert.Equal(MapCell.Room, map.Map[10, 4]);
    }

    [Fact]
    public void NarrowCellsAndTheirCornersArePassages()
    {
        var map = new FixedFloorReader(new FixedFloorMaster
        {
            MapData = "0,0,-1,-1,-1\r\n0,0,0,0,0\r\n0,0,-1,-1,0,\r\n9,,-1,x,0",
        }).ReadMapData().Map;

        var rows = Enumerable.Range(10, 4).Select(row => string.Concat(Enumerable.Range(4, 5).Select(col => map[row, col])));
        // The empty cell and the x become walls, 9 becomes water, and neither the trailing comma
        // nor the mixed line ends add cells.
        Assert.Equal(["..###", "..+++", "..##+", "~###+"], rows);
    }

    [Fact]
    public void ThingsThatCannotStandWhereTheyAreDrawnAreLeftOut()
    {
        var reader = new FixedFloorReader(new FixedFloorMaster
        {
            MapData = "0,0,120,9,-1\n0,0,0,9,-1",
            EnemyData = "0,-1,7,8,3\n-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,5",
            ItemData = "14,15,-1,59,60\n195,-1,-1,-1,-1",
            TrapData = "0,-1,3,-1,-1\n-1,-1,4,2,-1",
        });

        // Ids are the drawn number plus 1. Enemy 7 falls on the player's cell, 3 on a wall and 5
        // outside the map, so they are dropped; 8 may stand in water.
        Assert.Equal([new(1, new Loc(10, 4)), new(9, new Loc(10, 7))], reader.ReadEnemyDataArray()!);
        // 59 lies on water and 60 on a wall, so both are dropped; 195 is past the last band and
        // gives id 0.
        Assert.Equal([new(114, new Loc(10, 4)), new(200, new Loc(10, 5)), new(0, new Loc(11, 4))], reader.ReadItemDataArray()!);
        // Ids are the number plus 100. Number 0 gives no trap, 2 lies on water, and 3 is kept
        // although the player starts there.
        Assert.Equal([new(103, new Loc(10, 6)), new(104, new Loc(11, 6))], reader.ReadTrapDataArray()!);
        Assert.Null(reader.ReadTipsDataArray());
    }

    [Fact]
    public void EveryCategoryHasItsBandOfDrawnItems()
    {
        int[] values = [14, 15, 29, 30, 45, 59, 60, 89, 90, 120, 149, 150, 164, 165, 194];
        var row = string.Join(',', values.Select(_ => 0));
        // The second row makes the strip two cells wide, so that it is a room and not a passage.
        var items = new FixedFloorReader(new FixedFloorMaster { MapData = row + "\n" + row, ItemData = string.Join(',', values) }).ReadItemDataArray()!;

        // A band starts at a full hundred: 60 gives 500, so 89 gives 500 + 29 = 529, and 90 opens
        // the next band with 600.
        Assert.Equal([114, 200, 214, 300, 400, 414, 500, 529, 600, 700, 729, 800, 814, 900, 929], items.Select(item => item.ItemId));
    }
}
