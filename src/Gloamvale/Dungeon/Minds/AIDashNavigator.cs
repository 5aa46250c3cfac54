using PvCommon.Graphs;

namespace InGame;

/// <summary>Leads a dashing player through a room, to the nearest thing of interest ahead.</summary>
public sealed class AIDashNavigator(
    AStarPathFinder pathFinder,
    Player player,
    Func<Floor> getFloor,
    IReadOnlyList<FieldItemContentModel> items,
    IReadOnlyList<FieldTrap> traps,
    IReadOnlyList<Enemy> enemies)
{
    private readonly Queue<Loc> _path = new();
    private Dir? _lastInputDir;

    public bool IsNavigating => _path.Count > 0;

    /// <summary>The next step, or none when the dash is over.</summary>
    /// <param name="inputDir">What the player pressed when a dash starts; none while it goes on.</param>
    public AIDashResult? Navigate(Dir? inputDir)
    {
        _lastInputDir = inputDir ?? _lastInputDir;
        if (!IsNavigating && _lastInputDir is { } dir)
        {
            Plan(dir);
        }

        // Something may have moved the player away from its path.
        if (!_path.TryDequeue(out var next) || !player.Loc.IsNeighbor(next))
        {
            Clear();
            return null;
        }

        if (!IsNavigating)
        {
            Clear();
        }

        return new AIDashResult(player.Loc.Toward(next), IsArrival: !IsNavigating);
    }

    public void Clear()
    {
        _path.Clear();
        _lastInputDir = null;
    }

    private static IEnumerable<Loc> GetStraightPath(Floor floor, Loc playerLoc, Dir inputDir)
    {
        for (var loc = playerLoc; floor.CanAdvance(loc, inputDir, canMoveWater: false);)
        {
            loc = loc.Forward(inputDir);
            yield return loc;
        }
    }

    /// <summary>The side on which the destination lies further away.</summary>
    private static Dir GetLongSideDirection(Loc origin, Loc destination)
    {
        var way = destination - origin;
        var (rows, cols) = (Math.Abs(way.Row), Math.Abs(way.Col));
        return Utils.ToDir(new Loc(rows < cols ? 0 : way.Row, cols < rows ? 0 : way.Col));
    }

    private void Plan(Dir inputDir)
    {
        var floor = getFloor();
        var path = floor.FindRoom(player.Loc) is { } room ? GetPath(floor, room, player.Loc, inputDir) : null;
        foreach (var loc in path ?? GetStraightPath(floor, player.Loc, inputDir))
        {
            _path.Enqueue(loc);
        }
    }

    private IEnumerable<Loc>? GetPath(Floor floor, Room room, Loc playerLoc, Dir inputDir)
    {
        // Before a wall, what lies to the sides counts as ahead too.
        var front = playerLoc.Forward(inputDir);
        var isBlocked = !inputDir.IsDiagonal() && (floor.IsWallCell(front) || floor.IsWaterCell(front));
        var aheadDirs = isBlocked ? inputDir.Forwards5() : inputDir.Forwards5()[..3];
        var targets = CollectTargets(floor, room).Where(IsAhead).OrderBy(playerLoc.SquareDistance).ToArray();
        if (targets.Length == 0)
        {
            return null;
        }

        Loc[] obstacles =
        [
            .. traps.Where(trap => trap.Visible && room.IsInside(trap.Loc)).Select(trap => trap.Loc),
            .. enemies.Where(enemy => enemy.Visible && room.IsInside(enemy.Loc)).SelectMany(enemy => enemy.Locs),
        ];
        var path = pathFinder.GetReversalPath(
            playerLoc.ToGraphPosition(), targets[0].ToGraphPosition(), new PathFinderMap(floor, obstacles));
        return path?.SkipLast(1).Reverse().Select(Loc.FromGraphPosition);

        bool IsAhead(Loc target) => target != playerLoc && aheadDirs.Contains(
            isBlocked || inputDir.IsDiagonal() ? playerLoc.Toward(target) : GetLongSideDirection(playerLoc, target));
    }

    private IEnumerable<Loc> CollectTargets(Floor floor, Room room)
    {
        var targets = items
            .Where(item => item is { Visible: true, IsChecked: false } && room.IsInside(item.Loc))
            .Select(item => item.Loc)
            .Concat(room.InnerEntrances);
        return floor.IsStairsVisible && floor.IsStairsRoom(room) ? targets.Append(floor.StairsLoc) : targets;
    }

    /// <summary>A step of a dash, and whether the dash ends with it.</summary>
    public readonly record struct AIDashResult(Dir Dir, bool IsArrival);
}
