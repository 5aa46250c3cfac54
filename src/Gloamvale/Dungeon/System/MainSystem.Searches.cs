namespace InGame;

/// <content>What can be found on the floor.</content>
public sealed partial class MainSystem
{
    /// <summary>Looks along a line; a wall or whom the function finds ends it. The first cell isn't looked at.</summary>
    public FindFrontResult FindFront(Loc src, Dir front, int range, Func<Loc, CharacterBase?> findFn)
    {
        var loc = src;
        for (var i = 0; i < range; i++)
        {
            var next = loc.Forward(front);
            if (IsWallCell(next))
            {
                return new FindFrontResult(FindFrontResultType.Wall, next, loc);
            }

            if (findFn(next) is { } target)
            {
                return new FindFrontResult(FindFrontResultType.Character, next, loc, target);
            }

            loc = next;
        }

        return new FindFrontResult(FindFrontResultType.Nothing, loc, loc.Backward(front));
    }

    public FindFrontResult FindFrontEnemy(Loc src, Dir front, int range) => FindFront(src, front, range, FindEnemy);

    public FindFrontResult FindFrontCharacter(Loc src, Dir front, int range) =>
        FindFront(src, front, range, loc => loc == Player.Loc ? Player : FindEnemy(loc));

    public Loc FindFrontWall(Loc src, Dir front)
    {
        while (!IsWallCell(src))
        {
            src = src.Forward(front);
        }

        return src;
    }

    public Enemy[] CollectFrontEnemyThroughToWall(Loc src, Dir front) => CollectFrontEnemyThroughInternal(src, front, IsWallCell);

    public Enemy[] CollectFrontEnemyThroughToEdge(Loc src, Dir front) =>
        CollectFrontEnemyThroughInternal(src, front, loc => !_floor.InFloor(loc));

    public FloorScanResult ScanFloor(Loc[] locs)
    {
        var finder = CreateEnemyFinder();
        return new FloorScanResult(
            locs, Array.ConvertAll(locs, _floor.GetCell), [.. locs.Select(finder.Find).CollectNotNull().Distinct()]);
    }

    public bool IsWaterCell(Loc loc) => _floor.IsWaterCell(loc);

    public bool IsWallCell(Loc loc) => _floor.IsWallCell(loc);

    public bool IsPassageCell(Loc loc) => _floor.IsPassageCell(loc);

    public Room? FindRoom(Loc loc) => _floor.FindRoom(loc);

    public bool IsPlayerStandingOnWater() => IsWaterCell(Player.Loc);

    /// <summary>A large enemy that lies across the line is met once.</summary>
    private Enemy[] CollectFrontEnemyThroughInternal(Loc src, Dir front, Predicate<Loc> isStopSearch)
    {
        var finder = CreateEnemyFinder();
        var enemies = new List<Enemy>();
        for (var loc = src; !isStopSearch(loc); loc = loc.Forward(front))
        {
            if (finder.Find(loc) is { } enemy && enemy != enemies.LastOrDefault())
            {
                enemies.Add(enemy);
            }
        }

        return [.. enemies];
    }
}
