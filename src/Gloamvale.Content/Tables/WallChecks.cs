/*
 * Turns each drawing into a grid of wall flags and asks MapChipUtils about the walls that touch
 * open ground. The cells of a floor that get no edge are joined into one message.
 */
using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Content.Tables;

/// <summary>Finds walls of hand-made floors that would be drawn as plain rock, without an edge towards the ground.</summary>
internal sealed class WallChecks(MasterRepository masters, IReadOnlyDictionary<object, Place> places, Mistakes mistakes)
{
    public void Run()
    {
        foreach (var floor in masters.FixedFloors)
        {
            var isWall = floor.MapData.Split('\n')
                .Select(static line => line.Split(',').Select(static value => FixedFloorReader.IsWall(FixedFloorReader.ParseInt(value, -1))).ToArray())
                .ToArray();
            // Loc counts from 0, the message from 1.
            var cells = FindCellsWithoutEdge(isWall).Select(static loc => $"line {loc.Row + 1}, letter {loc.Col + 1}").ToArray();
            if (cells.Length > 0)
            {
                mistakes.Add(places[floor], "drawing", $"a wall must be two cells thick to get an edge: {string.Join("; ", cells)}");
            }
        }
    }

    private static IEnumerable<Loc> FindCellsWithoutEdge(bool[][] isWall)
    {
        for (var row = 0; row < isWall.Length; row++)
        {
            for (var col = 0; col < isWall[row].Length; col++)
            {
                // The nine cells are read row by row with the cell itself at index 4; i = 5 gives
                // row + 0 and col + 1, its right neighbor. Past the end of a shorter line counts
                // as wall.
                var neighbors = Enumerable.Range(0, 9).Select(i => IsWall(row - 1 + i / 3, col - 1 + i % 3) ? 1 : 0).ToArray();
                // Nine ones mean the inside of the rock, which needs no edge.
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
