using InGame;
using PvCommon.Randoms;

namespace Gloamvale.Play.Tests;

/// <summary>
/// Plays by itself: it fights whoever is near, gathers things and tries them out, and heads for the stairs. What it does depends on its seed and on the moment
/// alone, so it goes on the same way in a run that was suspended.
/// </summary>
internal sealed class Bot(MainSystem sys, int seed)
{
    private const int SearchTurns = 200;

    /// <summary>Chooses what to do, whenever the run waits for it.</summary>
    public void Act()
    {
        if (sys.GameState != GameState.WaitInput)
        {
            return;
        }

        var player = sys.Player;
        var random = new XorshiftRandom((uint)(seed * 7919 + sys.FloorNumber * 997 + sys.FloorTurnCount));
        if (random.Next(3) == 0)
        {
            Tinkering.DoSomething(sys, random);
            if (sys.GameState != GameState.WaitInput)
            {
                return;
            }
        }

        var foes = Dirs.All
            .Where(dir => player.IsReachAttack(dir, sys.Floor) && sys.FindEnemy(player.Loc.Forward(dir)) is not (null or Npc))
            .ToArray();
        if (foes.Length > 0)
        {
            player.UpdateDir(foes.Choose(random));
            sys.ExecutePlayerAttack();
            return;
        }

        var way = (sys.FloorTurnCount < SearchTurns ? FindWay(loc => sys.FindFieldItem(loc) is not null) : null)
            ?? FindWay(loc => loc == sys.Floor.StairsLoc)
            ?? FindWay(loc => loc.NeighborsCross().Any(sys.ExistsEnemy));
        sys.ExecutePlayerMove(way ?? Dirs.RandomDir(random), false, false);
        if (sys.GameState == GameState.WaitInput)
        {
            sys.ExecutePlayerAttack();
        }
    }

    /// <summary>Takes nothing that lies aside, uses nothing, and fights only who blocks the way.</summary>
    public void HeadForStairs()
    {
        var player = sys.Player;
        if (FindWay(loc => loc == sys.Floor.StairsLoc) is { } way)
        {
            sys.ExecutePlayerMove(way, false, false);
        }
        else if (Array.FindAll(Dirs.All, dir => player.IsReachAttack(dir, sys.Floor) && sys.ExistsEnemy(player.Loc.Forward(dir))) is [var foe, ..])
        {
            player.UpdateDir(foe);
            sys.ExecutePlayerAttack();
        }
        else
        {
            sys.ExecutePlayerMove(FindWay(loc => loc.NeighborsCross().Any(sys.ExistsEnemy)) ?? Dir.N, false, false);
        }
    }

    /// <summary>The first step of the way to the nearest goal, around walls, water and monsters.</summary>
    public Dir? FindWay(Func<Loc, bool> isGoal, Func<Loc, bool>? isAvoided = null)
    {
        var steps = new Dictionary<Loc, Dir?> { [sys.Player.Loc] = null };
        var queue = new Queue<Loc>(steps.Keys);
        while (queue.TryDequeue(out var loc))
        {
            foreach (var dir in Dirs.All)
            {
                var next = loc.Forward(dir);
                if (!steps.ContainsKey(next) && sys.Floor.CanAdvance(loc, dir, canMoveWater: false) && !sys.ExistsEnemy(next) && isAvoided?.Invoke(next) is not true)
                {
                    steps[next] = steps[loc] ?? dir;
                    queue.Enqueue(next);
                    if (isGoal(next))
                    {
                        return steps[next];
                    }
                }
            }
        }

        return null;
    }
}
