using InGame;
using PvCommon.Randoms;

namespace Gloamvale.Content.Tests.Runs;

/// <summary>
/// Plays by itself: it fights whoever is near and heads for the stairs. What it does depends on its seed and on the moment
/// alone, so it goes on the same way in a run that was suspended.
/// </summary>
internal sealed class Bot(MainSystem sys, int seed)
{
    /// <summary>Chooses what to do, whenever the run waits for it.</summary>
    public void Act()
    {
        if (sys.GameState != GameState.WaitInput)
        {
            return;
        }

        var player = sys.Player;
        var random = new XorshiftRandom((uint)(seed * 7919 + sys.FloorNumber * 997 + sys.FloorTurnCount));
        var foe = Dirs.All.Where(dir => player.IsReachAttack(dir, sys.Floor) && sys.FindEnemy(player.Loc.Forward(dir)) is not (null or Npc))
            .Select(dir => (Dir?)dir).FirstOrDefault();
        if (foe is { } front)
        {
            player.UpdateDir(front);
            sys.ExecutePlayerAttack();
            return;
        }

        var way = FindWay(sys.Floor.StairsLoc);
        sys.ExecutePlayerMove(way ?? Dirs.RandomDir(random), false, false);
        if (sys.GameState == GameState.WaitInput)
        {
            sys.ExecutePlayerSwing();
        }
    }

    /// <summary>The first step of a shortest way around walls, water and monsters.</summary>
    private Dir? FindWay(Loc goal)
    {
        var steps = new Dictionary<Loc, Dir?> { [goal] = null };
        var queue = new Queue<Loc>([goal]);
        while (queue.TryDequeue(out var loc))
        {
            if (loc == sys.Player.Loc)
            {
                return steps[loc];
            }

            foreach (var dir in Dirs.All)
            {
                var previous = loc.Backward(dir);
                if (!steps.ContainsKey(previous) && sys.Floor.CanAdvance(previous, dir, canMoveWater: false) && !sys.ExistsEnemy(loc))
                {
                    steps[previous] = dir;
                    queue.Enqueue(previous);
                }
            }
        }

        return null;
    }
}
