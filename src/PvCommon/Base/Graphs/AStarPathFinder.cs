namespace PvCommon.Graphs;

/// <summary>
/// Finds paths on a grid, giving up after a number of trials. Replays depend on its order of neighbours and its
/// tie-breaks, and on a cell never being opened twice, also where that makes a path longer than it could be.
/// </summary>
public sealed partial class AStarPathFinder
{
    private const int NoParent = -1;

    private static readonly (int X, int Y)[] FourNeighbors = [(-1, 0), (0, -1), (1, 0), (0, 1)];

    private static readonly (int X, int Y)[] EightNeighbors =
        [(-1, -1), (-1, 0), (-1, 1), (0, -1), (0, 1), (1, -1), (1, 0), (1, 1)];

    private readonly int _maxTrial;
    private readonly bool _isDiagonalMoveAllowed;

    // The storage stays between searches, so that a search allocates nothing but its result.
    private readonly List<Node> _nodes;
    private readonly PriorityQueue<int, (int Score, int DistanceSquared, int LastOpenedFirst)> _openNodes;
    private readonly BitArray2D _openedPositions = new();

    public AStarPathFinder(int maxTrail, bool isDiagonalMoveAllowed, int initialNodePoolSize)
    {
        _maxTrial = maxTrail;
        _isDiagonalMoveAllowed = isDiagonalMoveAllowed;
        _nodes = new(initialNodePoolSize);
        _openNodes = new(initialNodePoolSize);
    }

    /// <summary>The path from the goal back to the start, both included, or null when none was found.</summary>
    public Position[]? GetReversalPath(
        Position startPosition, Position goalPosition, IMap map, Action<Progress>? onProgress = null)
    {
        ArgumentNullException.ThrowIfNull(map);

        // Cleared here rather than at the end, where a failing map would leave its marks for the next search.
        _nodes.Clear();
        _openNodes.Clear();
        _openedPositions.Initialize(map.Width, map.Height);

        Open(startPosition, goalPosition, NoParent, cost: 0);
        for (var trial = 0; trial < _maxTrial && _openNodes.TryDequeue(out var node, out _); trial++)
        {
            var isFound = TryReachGoal(node, goalPosition, map);
            var primaryPosition = isFound ? goalPosition : _nodes[node].Position;
            onProgress?.Invoke(new(primaryPosition, _openedPositions, ClosedNodeCount: trial + 1, trial));
            if (isFound)
            {
                return GetPathFromLastNode();
            }
        }

        return null;
    }

    private bool TryReachGoal(int parent, Position goal, IMap map)
    {
        var (from, _, cost) = _nodes[parent];
        foreach (var (dx, dy) in _isDiagonalMoveAllowed ? EightNeighbors : FourNeighbors)
        {
            var position = new Position(from.X + dx, from.Y + dy);
            if (_openedPositions[position])
            {
                continue;
            }

            switch (map.CanMove(from, position))
            {
                case MoveTargetType.CanNotMoveFromThisPosition:
                    break;
                case MoveTargetType.CanNotMove:
                    _openedPositions[position] = true;
                    break;
                default:
                    Open(position, goal, parent, cost + 1);
                    if (position == goal)
                    {
                        return true;
                    }

                    break;
            }
        }

        return false;
    }

    private void Open(Position position, Position goal, int parent, int cost)
    {
        var dx = Math.Abs(goal.X - position.X);
        var dy = Math.Abs(goal.Y - position.Y);
        var heuristic = _isDiagonalMoveAllowed ? Math.Max(dx, dy) : dx + dy;

        var node = _nodes.Count;
        _nodes.Add(new(position, parent, cost));
        _openNodes.Enqueue(node, (heuristic + cost, Position.LengthSquared(goal, position), -node));
        _openedPositions[position] = true;
    }

    private Position[] GetPathFromLastNode()
    {
        var node = _nodes[^1];
        var path = new Position[node.Cost + 1];
        for (var i = 0; i < path.Length - 1; i++)
        {
            path[i] = node.Position;
            node = _nodes[node.Parent];
        }

        path[^1] = node.Position;
        return path;
    }

    private readonly record struct Node(Position Position, int Parent, int Cost);
}
