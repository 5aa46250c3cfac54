/*
 * Checks each fixed floor twice: first its raw numbers, for walls too thin to get an edge, then
 * the map built from it, for rooms without a cell to stand on. The first check needs the
 * neighbours of each cell, the second the rooms that MapBuilder finds. Both report at the floor's
 * place and go on to the next finding.
 */
using InGame;
using Pelvane.Gloamvale;
using PvCommon.Randoms;

namespace Gloamvale.Content.Tables;

/// <summary>Finds what hand-made floors can't have: walls without an edge towards the ground, and rooms without any.</summary>
internal sealed class DrawingChecks(MasterRepository masters, IReadOnlyDictionary<object, Place> places, Mistakes mistakes)
{
    public void Run()
    {
        foreach (var floor in masters.FixedFloors)
        {
            var isWall = floor.MapData.Split('\n')
                .Select(static line => line.Split(',').Select(static value => FixedFloorReader.IsWall(FixedFloorReader.ParseInt(value, -1))).ToArray())
                .ToArray();
            var cells = FindCellsWithoutEdge(isWall).Select(static loc => $"line {loc.Row + 1}, letter {loc.Col + 1}").ToArray();
            if (cells.Length > 0)
            {
                mistakes.Add(places[floor], "drawing", $"a wall must be two cells thick to get an edge: {string.Join("; ", cells)}");
            }

            var map = new FixedFloorReader(floor).ReadMapData();
            foreach (var pond in MapBuilder.BuildFixed(map.Map, map.StairsLoc ?? default(Loc), new XorshiftRandom()).Rooms.Where(static room => room.RoomCellLocs.Count == 0))
            {
                mistakes.Add(places[floor], "drawing", $"the pond of {pond.Height} by {pond.Width} cells is a room of its own, and nobody could appear there: give it some ground, or open its walls");
            }
        }
    }

    private static IEnumerable<Loc> FindCellsWithoutEdge(bool[][] isWall)
    {
        for (var row = 0; row < isWall.Length; row++)
        {
            for (var col = 0; col < isWall[row].Length; col++)
            {
                // Goes through the 3 by 3 block row by row, with the cell itself at index 4: for
                // row 5, column 5, index 5 is row 5, column 6. Cells missing from a shorter line
                // count as walls.
                var neighbors = Enumerable.Range(0, 9).Select(i => IsWall(row - 1 + i / 3, col - 1 + i % 3) ? 1 : 0).ToArray();
                // A wall with walls all around needs no edge, so just those that touch something
                // else are asked for one.
                if (isWall[row][col] && neighbors.Contains(0) && !MapChipUtils.HasWallEdge(neighbors))
                {
                    yield return new Loc(row, col);
                }
            }
        }

        // The game surrounds a drawing with walls.
        bool IsWall(int row, int col) => row < 0 || row >= isWall.Length || col < 0 || col >= isWall[row].Length || isWall[row][col];
    }
}
