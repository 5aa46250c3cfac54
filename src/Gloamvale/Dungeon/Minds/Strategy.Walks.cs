namespace InGame;

/// <summary>Where monsters go: after the player, about the floor, or to food.</summary>
public sealed partial class Strategy
{
    private bool CanSeePlayer(Enemy enemy) => !_isPlayerStealth && enemy.InSight(_playerNextLoc, _floor);

    /// <summary>Chases a player whom it sees, also out of its room; else it wanders.</summary>
    private bool Logic_MoveDefault(Enemy enemy, Loc enemyLoc)
    {
        if (enemy.IsStatus(StatusType.Shadowbind))
        {
            return Stay(enemy);
        }

        if (CanSeePlayer(enemy))
        {
            if (_floor.FindRoom(enemyLoc)?.IsOuterEntrance(_playerNextLoc) == true)
            {
                enemy.Follow(_playerNextLoc);
            }
            else
            {
                enemy.CancelFollow();
            }

            return TryApproach(enemy, enemyLoc, _playerNextLoc);
        }

        if (_floor.IsPassageCell(enemyLoc))
        {
            enemy.CancelFollow();
            return Logic_MovePassage(enemy, enemyLoc);
        }

        return enemy.IsFollow
            ? TryApproach(enemy, enemyLoc, enemy.FollowLoc)
            : _floor.IsRoomCell(enemyLoc) && Logic_MoveRoom(enemy, enemyLoc);
    }

    private bool Logic_MovePassage(Enemy enemy, Loc enemyLoc)
    {
        const int Ways = 2;
        var isJunction = _floor.GetNumberOfPassages(enemyLoc) > Ways;
        return (isJunction
                && TryMoveAnyDir(
                    enemy, enemyLoc, new[] { enemy.Dir, enemy.Dir.Left(), enemy.Dir.Right() }.InplaceShuffle(_random)))
            || TryAdvance(enemy, enemyLoc);
    }

    /// <summary>Leaves by a door, but not by the one that it has just come through.</summary>
    private bool Logic_MoveRoom(Enemy enemy, Loc enemyLoc)
    {
        var doors = _floor.FindRoom(enemyLoc)!.OuterEntrances;
        if (doors.Length > 1)
        {
            doors = Array.FindAll(doors, door => !door.IsNeighborCross(enemyLoc));
        }

        if (doors.Length == 0)
        {
            return Stay(enemy);
        }

        enemy.Follow(doors.Choose(_random));
        return TryApproach(enemy, enemyLoc, enemy.FollowLoc);
    }

    private bool Logic_MoveRandom(Enemy enemy, Loc enemyLoc) => enemy.IsStatus(StatusType.Shadowbind)
        ? Stay(enemy)
        : TryMoveAnyDir(enemy, enemyLoc, Dirs.RandomDirs(_random));

    /// <summary>Goes to bread and eats it.</summary>
    private bool Logic_BreadPursuer(Enemy enemy, Loc enemyLoc)
    {
        var isPassage = _floor.IsPassageCell(enemyLoc);
        var breads = _fieldItems
            .Where(item => item.Item.Type == ItemCategoryType.Food && item.Loc != _playerNextLoc)
            .Where(item => isPassage
                ? item.Loc.ChebyshevDistance(enemyLoc) <= 1
                : _floor.IsSameRoomIncludeingOuterEntrance(enemyLoc, item.Loc))
            .ToArray();
        if (breads.Length == 0)
        {
            return false;
        }

        var bread = isPassage ? breads[0] : Extensions.MinBy(breads, item => item.Loc.SquareDistance(enemyLoc));
        if (bread.Loc == enemyLoc)
        {
            _acts.Add(new ActEnemyTakeBread(enemy, bread));
            return true;
        }

        return (isPassage ? bread.Loc : FindNextStep(enemyLoc, bread.Loc)) is { } next
            && TryMoveToAny(enemy, enemyLoc, enemyLoc.Forwards5(enemyLoc.Toward(next)));
    }

    private Loc? FindNextStep(Loc fm, Loc to) =>
        pathFinder.GetReversalPath(fm.ToGraphPosition(), to.ToGraphPosition(), new PathFinderMap(_floor)) is [.., var next, _]
            ? Loc.FromGraphPosition(next)
            : null;
}
