/*
 * Decides the turns of large monsters, called from Logic_Decide once a skill attack has been ruled
 * out. Both entry methods try to strike, then to walk, then stay, and a hidden player makes them
 * stay at once. Strikes go into the shared list of acts and aim at the cell where the player will
 * stand. The search only proposes a direction; TryMoveAnyDir does the walking.
 */
namespace InGame;

/// <summary>Large monsters, which never leave their room.</summary>
public sealed partial class Strategy
{
    private const int CrownSlimeSight = 5;
    private const int CrownSlimeSteps = 10;

    private bool Logic_Boss(Enemy enemy, Loc enemyLoc) =>
        (!_isPlayerStealth && (TryDirectBossAttack(enemy, enemyLoc) || Logic_MoveQuad(enemy, enemyLoc))) || Stay(enemy);

    /// <summary>Walks around obstacles to reach a near player.</summary>
    private bool Logic_CrownSlime(Enemy enemy, Loc enemyLoc)
    {
        if (_isPlayerStealth)
        {
            return Stay(enemy);
        }

        // If the search finds a way but no step can be taken, the monster stays; Logic_MoveQuad is
        // tried only when the search finds nothing.
        return TryDirectBossAttack(enemy, enemyLoc)
            || (!enemy.IsStatus(StatusType.Shadowbind)
                && _floor.IsSameRoom(enemyLoc, _playerNextLoc)
                && (Logic_CrownSlime_Search(enemy, enemyLoc) is { } dir
                    ? TryMoveAnyDir(enemy, enemyLoc, dir.Forwards5())
                    : Logic_MoveQuad(enemy, enemyLoc)))
            || Stay(enemy);
    }

    private bool TryDirectBossAttack(Enemy enemy, Loc enemyLoc)
    {
        // The way is tested from the player's cell back to the monster, which spares finding out
        // which of its four cells strikes.
        if (!IsNeighborEnemyTo(enemy, enemyLoc, _playerNextLoc)
            || !_floor.CanDirectAttack(_playerNextLoc, enemy.Toward(_playerNextLoc).Opposite()))
        {
            return false;
        }

        _acts.Add(enemy.CreateActAttack(_player, _playerNextLoc, _random));
        return true;
    }

    private bool Logic_MoveQuad(Enemy enemy, Loc enemyLoc) =>
        _floor.IsSameRoom(enemyLoc, _playerNextLoc)
        && TryMoveAnyDir(enemy, enemyLoc, enemy.Toward(_playerNextLoc).Forwards5());

    /// <summary>The first step of the shortest way to a place from which it can strike.</summary>
    private Dir? Logic_CrownSlime_Search(Enemy enemy, Loc enemyLoc)
    {
        // Measured from the north-west cell: a player 5 rows and 3 columns away is within sight,
        // one 6 rows away is not.
        if (enemyLoc.ChebyshevDistance(_playerNextLoc) > CrownSlimeSight)
        {
            return null;
        }

        Dir? result = null;
        var best = int.MaxValue;
        HashSet<Loc> visited = [];
        var cells = new Queue<CrownSlimeSarchCell>([new(0, default, enemyLoc)]);
        while (cells.TryDequeue(out var cell))
        {
            // A place can be queued more than once. The queue runs in order of steps, so the first
            // visit is the shortest and later ones are skipped.
            if (!visited.Add(cell.Loc))
            {
                continue;
            }

            var nearest = _playerNextLoc.NearestLoc(cell.Loc.Quad());
            var distance = nearest.SquareDistance(_playerNextLoc);
            // The start is left out because it has no first step to return. Only a strictly
            // smaller distance replaces the best, so among equals the way with fewer steps wins.
            if (distance < best && cell.Step > 0 && _floor.CanAdvance(_playerNextLoc, nearest, canMoveWater: false))
            {
                (result, best) = (cell.Dir, distance);
            }

            // Places at either limit have been judged above but lead no further, which keeps the
            // search small.
            if (cell.Step == CrownSlimeSteps || cell.Loc.ChebyshevDistance(_playerNextLoc) > CrownSlimeSight)
            {
                continue;
            }

            foreach (var dir in nearest.Toward(_playerNextLoc).Forwards8())
            {
                var next = cell.Loc.Forward(dir);
                if (_floor.CanAdvanceQuad(cell.Loc, dir, enemy.CanMoveWater) && _cmap.CanOccupyQuad(next, enemy))
                {
                    // The first step is handed down unchanged: a way east, east, north still
                    // carries east.
                    cells.Enqueue(new(cell.Step + 1, cell.Step == 0 ? dir : cell.Dir, next));
                }
            }
        }

        return result;
    }

    /// <summary>A place on a way, with the way's first step.</summary>
    private readonly record struct CrownSlimeSarchCell(int Step, Dir Dir, Loc Loc);
}
