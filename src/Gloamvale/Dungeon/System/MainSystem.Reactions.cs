namespace InGame;

/// <content>Enemies that answer a blow at once: they explode, divide or flee.</content>
public sealed partial class MainSystem
{
    public void PassiveEnemyActionIf()
    {
        var blasts = new List<Enemy>();
        var divisions = new List<Enemy>();
        var warps = new List<Enemy>();
        foreach (var enemy in _enemies)
        {
            var passiveAct = enemy.PassiveAct;
            enemy.ClearPassiveAct();
            if (enemy.Hp < 1)
            {
                continue;
            }

            switch (passiveAct)
            {
                case EnemyPassiveAct.Blast:
                    blasts.Add(enemy);
                    break;
                case EnemyPassiveAct.Division when GetPlaceableEnemyRemainCount() > divisions.Count:
                    divisions.Add(enemy);
                    break;
                case EnemyPassiveAct.Warp:
                    warps.Add(enemy);
                    break;
            }
        }

        if (blasts.Count > 0)
        {
            ReserveBlastEnemy([.. blasts], isBomberEnemySelfDestruction: true);
        }

        if (divisions.Count > 0)
        {
            ReserveDivisions(divisions);
        }

        warps.ForEach(enemy => AddAct(new ActEnemyPassiveWarp(enemy)));
    }

    /// <summary>Works out the whole chain of explosions before the first one plays.</summary>
    /// <param name="primaryBlastEnemies">Those that begin it.</param>
    /// <param name="isBomberEnemySelfDestruction">Whether bombers answer a blow; else time bombs have run out.</param>
    public void ReserveBlastEnemy(Enemy[] primaryBlastEnemies, bool isBomberEnemySelfDestruction)
    {
        var first = primaryBlastEnemies[0];
        var damageType = Utils.ConvertBlastDamageType(isBomberEnemySelfDestruction
            ? first.GetStrategyRestValue(0) ?? 0
            : first.TryGetStatusOne(StatusType.TimeBomb)?.SafeGetValue(2, 0) ?? 0);
        var finder = CreateEnemyFinder();
        var exploded = new HashSet<Loc>();
        var caught = new HashSet<Loc>();
        var queue = new Queue<Enemy>(primaryBlastEnemies);
        while (queue.TryDequeue(out var enemy))
        {
            if (!exploded.Add(enemy.Loc))
            {
                continue;
            }

            caught.Add(enemy.Loc);
            var (secondary, involved) = CatchNeighbors(enemy).Partition(neighbor =>
                neighbor.StrategyType == StrategyType.Blast && !neighbor.IsStatus(StatusType.Seal));
            Array.ForEach(secondary, queue.Enqueue);
            _actUpdater.Add(new ActEnemySelfDestruction(enemy, involved, secondary, damageType), ActPriority.Highest);
        }

        // Nobody is caught twice.
        List<Enemy> CatchNeighbors(Enemy enemy)
        {
            var neighbors = new List<Enemy>();
            foreach (var loc in enemy.Loc.Neighbors())
            {
                if (finder.Find(loc) is { } neighbor && !caught.Contains(neighbor.Loc))
                {
                    caught.UnionWith(neighbor.Locs);
                    neighbors.Add(neighbor);
                }
            }

            return neighbors;
        }
    }

    private void ReserveDivisions(List<Enemy> enemies)
    {
        HashSet<Loc> occupied = [Player.Loc, .. _enemies.SelectMany(enemy => enemy.Locs)];
        foreach (var enemy in enemies)
        {
            var cells = enemy.Neighbors().InplaceShuffle(Random);
            var index = Array.FindIndex(cells, loc => !occupied.Contains(loc) && CanPlaceCharacter(loc, disallowWaterCell: true));
            if (index >= 0)
            {
                occupied.Add(cells[index]);
                _actUpdater.Add(new ActEnemyPassiveDivision(enemy, cells[index]), ActPriority.Highest);
            }
        }
    }
}
