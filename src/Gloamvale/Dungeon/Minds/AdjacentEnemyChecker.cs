namespace InGame;

/// <summary>Finds out whom the player turns to when monsters have come next to it.</summary>
public sealed class AdjacentEnemyChecker
{
    private const int N = 8;

    // The monsters by their direction from the player.
    private Enemy?[] _prev = new Enemy?[N];
    private Enemy?[] _next = new Enemy?[N];

    /// <summary>The direction that the player is to face now.</summary>
    public Dir Update(Player player, IReadOnlyList<Enemy> enemies, Floor floor)
    {
        var isFacingEnemy = false;
        foreach (var enemy in enemies)
        {
            foreach (var loc in enemy.Locs)
            {
                if (!player.Loc.IsNeighbor(loc))
                {
                    continue;
                }

                var dir = player.Loc.Toward(loc);
                isFacingEnemy |= dir == player.Dir;
                if (floor.CanAdvance(player.Loc, dir, canMoveWater: true))
                {
                    _next[(int)dir] = enemy;
                }
            }
        }

        var canTurn = !isFacingEnemy && !player.IsStatusAny(StatusType.DeepSleep, StatusType.Blindness);
        var result = canTurn ? ChooseDir(player) : player.Dir;
        (_prev, _next) = (_next, _prev);
        ClearNext();
        return result;
    }

    /// <summary>Lets monsters that were there before count as newly come.</summary>
    public void ClearPrev() => Array.Clear(_prev);

    private void ClearNext() => Array.Clear(_next);

    private Dir ChooseDir(Player player)
    {
        var newcomers = Dirs.All.Where(dir => IsSeenNewcomer(_next[(int)dir], player)).ToArray();
        if (newcomers.Length == 0)
        {
            return player.Dir;
        }

        var lowestHp = newcomers.Min(dir => _next[(int)dir]!.Hp);
        return newcomers.Where(dir => _next[(int)dir]!.Hp == lowestHp).ToArray() is [var only]
            ? only
            : FindNearestDir(player.Dir);
    }

    private bool IsSeenNewcomer(Enemy? enemy, Player player) =>
        enemy is not null && !_prev.Contains(enemy) && (!enemy.IsGhostFamily || player.IsVisibleGhost);

    /// <summary>Turns no further than it must.</summary>
    private Dir FindNearestDir(Dir front)
    {
        for (var turn = 1; turn < N / 2; turn++)
        {
            foreach (var dir in new[] { front.Anticlockwise(turn), front.Clockwise(turn) })
            {
                if (_next[(int)dir] is not null)
                {
                    return dir;
                }
            }
        }

        return front;
    }
}
