/*
 * Supplies the map that the path finder tests search. Tests set walls by hand or let CreateRandom
 * scatter walls and one-way prohibitions, and CanMove answers from both sets. When Questions holds
 * a list, each call of CanMove is written to it, so that two searches can be compared question by
 * question.
 */
using PvCommon.Graphs;
using static PvCommon.Graphs.AStarPathFinder;

namespace PvCommon.Tests.Base.Graphs;

/// <summary>A grid with walls, and with steps that are forbidden from one side only; it notes what it was asked.</summary>
internal sealed class GridMap(int width, int height) : IMap
{
    public HashSet<Position> Walls { get; } = [];

    /// <summary>
    /// The pairs are directed: forbidding a step leaves the step back allowed.
    /// </summary>
    public HashSet<(Position From, Position To)> ForbiddenSteps { get; } = [];

    /// <summary>
    /// Null turns recording off, which also keeps it out of allocation measurements.
    /// </summary>
    public List<(Position From, Position To)>? Questions { get; set; }

    public int Width => width;

    public int Height => height;

    public static GridMap CreateRandom(Random random)
    {
        var map = new GridMap(random.Next(1, 20), random.Next(1, 20));
        var density = random.NextDouble() * 0.6;
        for (var i = 0; i < map.Width * map.Height; i++)
        {
            // Cells are counted row by row: with width 4, number 6 is (2, 1).
            var cell = new Position(i % map.Width, i / map.Width);
            if (random.NextDouble() < density)
            {
                map.Walls.Add(cell);
            }

            if (random.NextDouble() < density)
            {
                // The target may be the cell itself or lie outside the map.
                map.ForbiddenSteps.Add((cell, new(cell.X + random.Next(-1, 2), cell.Y + random.Next(-1, 2))));
            }
        }

        return map;
    }

    /// <summary>
    /// The cell may be a wall, and two picks may be equal.
    /// </summary>
    public Position PickCell(Random random) => new(random.Next(Width), random.Next(Height));

    public MoveTargetType CanMove(Position fromPos, Position toPos)
    {
        Questions?.Add((fromPos, toPos));
        var isInside = toPos.X >= 0 && toPos.Y >= 0 && toPos.X < Width && toPos.Y < Height;
        // Bounds and walls come first, because they hold from any side. The last refusal only
        // concerns this origin, so the cell may still be entered from another.
        return !isInside || Walls.Contains(toPos) ? MoveTargetType.CanNotMove
            : ForbiddenSteps.Contains((fromPos, toPos)) ? MoveTargetType.CanNotMoveFromThisPosition
            : MoveTargetType.CanMove;
    }
}
