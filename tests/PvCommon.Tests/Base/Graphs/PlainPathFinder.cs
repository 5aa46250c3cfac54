/*
 * Finds paths by a simple A* search that serves as the yardstick for AStarPathFinder. Find keeps
 * open nodes in a list, scans it for the best one, asks the map about the neighbours and opens
 * those that may be entered. Nodes point to their parents, and WayBack follows these from the goal
 * to the start. The order of neighbours, the tie-breaking and the moment of marking decide path
 * and questions, so changing them breaks the comparison.
 */
using PvCommon.Graphs;

namespace PvCommon.Tests.Base.Graphs;

/// <summary>The same search without any clever storage: the best open node is looked for among all of them.</summary>
internal static class PlainPathFinder
{
    public static Position[]? Find(Position start, Position goal, AStarPathFinder.IMap map, int maxTrial, bool diagonal)
    {
        (int, int)[] neighbors = diagonal
            ? [(-1, -1), (-1, 0), (-1, 1), (0, -1), (0, 1), (1, -1), (1, 0), (1, 1)]
            : [(-1, 0), (0, -1), (1, 0), (0, 1)];
        var open = new List<Node> { new(start, null, 0) };
        // The start is marked from the beginning and never opened again, so a search for the start
        // itself finds nothing.
        var marked = new HashSet<Position> { start };

        for (var trial = 0; trial < maxTrial && open.Count > 0; trial++)
        {
            var best = open[0];
            foreach (var node in open)
            {
                var (score, bestScore) = (Score(node), Score(best));
                // Equal scores are settled by the straight distance to the goal, and if that is
                // equal too, the node opened last wins because of the <=.
                if (score < bestScore || (score == bestScore && Distance(node) <= Distance(best)))
                {
                    best = node;
                }
            }

            foreach (var (dx, dy) in neighbors)
            {
                var next = new Position(best.Position.X + dx, best.Position.Y + dy);
                // Marked cells are passed over before the map is asked.
                if (marked.Contains(next))
                {
                    continue;
                }

                var answer = map.CanMove(best.Position, next);
                var isInside = next.X >= 0 && next.Y >= 0 && next.X < map.Width && next.Y < map.Height;
                // Walls and opened cells are marked and not asked about again. A cell refused from
                // this side only stays unmarked, as another neighbour may lead to it; cells
                // outside are asked about each time.
                if (isInside && answer != AStarPathFinder.MoveTargetType.CanNotMoveFromThisPosition)
                {
                    marked.Add(next);
                }

                if (answer != AStarPathFinder.MoveTargetType.CanMove)
                {
                    continue;
                }

                var opened = new Node(next, best, best.Cost + 1);
                open.Add(opened);
                // The search ends when the goal is opened, without waiting for it to become the
                // best node.
                if (next == goal)
                {
                    return [.. WayBack(opened)];
                }
            }

            // Node has no equality of its own, so exactly this object is removed.
            open.Remove(best);
        }

        return null;

        int Distance(Node node) => Position.LengthSquared(node.Position, goal);

        int Score(Node node)
        {
            var (dx, dy) = (Math.Abs(goal.X - node.Position.X), Math.Abs(goal.Y - node.Position.Y));
            // The estimate is the number of steps on an empty map: for an offset of (3, 2) it is 3
            // with diagonals and 5 without. A diagonal step costs 1 like a straight one.
            return node.Cost + (diagonal ? Math.Max(dx, dy) : dx + dy);
        }
    }

    /// <summary>
    /// Yields the goal first and the start last, whose parent is null.
    /// </summary>
    private static IEnumerable<Position> WayBack(Node? node)
    {
        for (; node != null; node = node.Parent)
        {
            yield return node.Position;
        }
    }

    private sealed class Node(Position position, Node? parent, int cost)
    {
        public Position Position => position;

        public Node? Parent => parent;

        public int Cost => cost;
    }
}
