using InGame;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>The tutorial can't be given up, so it must let everybody through.</summary>
public sealed class TutorialDeadEndTests
{
    private const int Seeds = 20;
    private const int MostTurns = 300;

    /// <summary>Nobody is worse off: a missed throw or shot, or a thing that lands behind a flower, only leaves less in the bag.</summary>
    [Fact]
    public void AStarvingHeroWithEmptyHandsGetsPastBothFlowers()
    {
        var falls = 0;
        for (var seed = 1; seed <= Seeds; seed++)
        {
            using var host = new RunHost(new EmptyStorage());
            var (sys, bot, turns, wasDown) = (host.System, new Bot(host.System, seed), 0, false);
            host.Start(dungeonId: 1, seed);
            host.StepUntil(() => sys.GameState == GameState.WaitInput);
            host.StepUntil(() =>
            {
                falls += sys.Player.Hp == 0 && !wasDown ? 1 : 0;
                wasDown = sys.Player.Hp == 0;
                if (sys.GameState == GameState.WaitInput)
                {
                    Assert.True(++turns < MostTurns, $"With seed {seed} the hero is still on floor {sys.FloorNumber}.");
                    WasteOrWalk(sys, bot);
                }

                return sys.FloorNumber == 3;
            });
        }

        Assert.NotEqual(0, falls);
    }

    /// <summary>Throws every find to the south, from where the way comes.</summary>
    private static void WasteOrWalk(MainSystem sys, Bot bot)
    {
        if (sys.Player.Items.FirstOrDefault() is { } item)
        {
            sys.Player.UpdateDir(Dir.S);
            sys.ExecutePlayerThrowItem(item, isHitFeedInReplay: false);
        }
        else
        {
            bot.HeadForStairs();
        }
    }
}
