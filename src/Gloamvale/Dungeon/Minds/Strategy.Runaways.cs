namespace InGame;

/// <summary>Monsters that flee, with their loot or for their lives.</summary>
public sealed partial class Strategy
{
    /// <summary>Flees, and takes care not to pass within the player's reach.</summary>
    private bool Logic_Runaway(Enemy enemy, Loc enemyLoc)
    {
        if (!CanSeePlayer(enemy) || enemy.IsStatus(StatusType.Shadowbind))
        {
            return Logic_MoveDefault(enemy, enemyLoc);
        }

        return _floor.IsRoomCell(enemyLoc)
            ? Logic_RunawayInRoom(enemy, enemyLoc)
            : TryMoveToAny(enemy, enemyLoc, GetLocsAway(enemyLoc).Where(
                loc => !loc.IsNeighbor(_playerNextLoc) || !_floor.CanAdvance(loc, _playerNextLoc, enemy.CanMoveWater)));
    }

    /// <summary>Flees without looking where the player stands.</summary>
    private bool Logic_NaiveRunaway(Enemy enemy, Loc enemyLoc)
    {
        if (!CanSeePlayer(enemy) || enemy.IsStatus(StatusType.Shadowbind))
        {
            return Logic_MoveDefault(enemy, enemyLoc);
        }

        if (_floor.IsRoomCell(enemyLoc))
        {
            return Logic_RunawayInRoom(enemy, enemyLoc);
        }

        return TryMoveToAny(
            enemy,
            enemyLoc,
            enemyLoc.IsNeighborCross(_playerNextLoc) ? GetLocsAway(enemyLoc) : enemyLoc.Forwards5AndBackward(enemy.Dir));
    }

    private bool Logic_RunawayInRoom(Enemy enemy, Loc enemyLoc)
    {
        var room = _floor.FindRoom(enemyLoc)!;
        var distance = enemyLoc.SquareDistance(_playerNextLoc);
        var waysOut = room.OuterEntrances
            .OrderBy(enemyLoc.SquareDistance)
            .SelectMany(door => enemyLoc.Forwards3(enemyLoc.Toward(door)).OrderBy(door.SquareDistance))
            .Where(loc => !IsTrap(loc));
        var rest = room.OuterEntrances.Length > 0
            ? Approach(enemyLoc, enemyLoc.NearestLoc(room.OuterEntrances))
            : enemyLoc.Neighbors();
        return TryMoveToAny(enemy, enemyLoc, waysOut)
            || TryMoveToAny(enemy, enemyLoc, GetLocsAway(enemyLoc).Where(loc => !IsInReach(loc)))
            || TryMoveToAny(enemy, enemyLoc, rest)
            || Stay(enemy);

        // Where the player would get hold of it, or drive it into a corner.
        bool IsTrap(Loc loc) =>
            (_floor.IsRoomCell(loc) && loc.IsNeighbor(_playerNextLoc))
            || (loc.SquareDistance(_playerNextLoc) < distance && loc.ChebyshevDistance(_playerNextLoc) <= 2)
            || room.IsCorner(loc);

        bool IsInReach(Loc loc) =>
            loc.IsNeighbor(_playerNextLoc)
            && !_floor.IsWallCell(new Loc(loc.Row, _playerNextLoc.Col))
            && !_floor.IsWallCell(new Loc(_playerNextLoc.Row, loc.Col));
    }

    private Loc[] GetLocsAway(Loc enemyLoc) => enemyLoc.Forwards8(enemyLoc.Toward(_playerNextLoc).Opposite());
}
