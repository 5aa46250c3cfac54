using Gloamvale.Play.Tests.Runs;
using Gloamvale.Play.Tests.Windows;
using InGame;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Dungeon;

namespace Gloamvale.Play.Tests.App;

public sealed class TutorialTests : IDisposable
{
    private readonly DataFolder _folder = new();
    private readonly GameHost _host;

    public TutorialTests() => _host = new GameHost(_folder.Path, Device.Keyboard);

    public void Dispose()
    {
        _host.Dispose();
        _folder.Dispose();
    }

    [Fact]
    public void TheShortestWayLeadsPastEveryLesson()
    {
        _host.SkipBeginning();
        _host.GoTo<DungeonPage>(PageGroupNames.DungeonKey, new DungeonGroupModel(_host.Game, _host.Game.DungeonModel.FindTutorialDungeonMasterId()!.Value, 1, 1, 1));
        var read = new List<string>();

        _host.StepUntil(() =>
        {
            if (_host.Scene.DialogManager.CurrentDialog is { IsLoaded: true, DataContext: DungeonTipsDialogModel tip })
            {
                read.Add(tip.Title);
            }

            _host.CloseWindow();
            if (_host.Run is not { GameState: GameState.WaitInput } run)
            {
                return false;
            }

            HeadForStairs(run);
            return run.FloorNumber == 3;
        });

        string[] lessons =
        [
            "Walking", "Diagonals", "Picking Things Up", "Weapons", "Attacking", "Food", "Find the Stairs",
            "Dashing", "Arrows", "Taking Aim", "Throwing", "Looking Around",
        ];
        Assert.Equal(lessons, read.Intersect(lessons));
    }

    /// <summary>Takes nothing that lies aside, and fights only who blocks the way.</summary>
    private static void HeadForStairs(MainSystem run)
    {
        var bot = new Bot(run, 1);
        if (bot.FindWay(loc => loc == run.Floor.StairsLoc) is { } way)
        {
            run.ExecutePlayerMove(way, false, false);
        }
        else if (Array.FindAll(Dirs.All, dir => run.Player.IsReachAttack(dir, run.Floor) && run.ExistsEnemy(run.Player.Loc.Forward(dir))) is [var foe, ..])
        {
            run.Player.UpdateDir(foe);
            run.ExecutePlayerAttack();
        }
        else
        {
            run.ExecutePlayerMove(bot.FindWay(loc => run.ExistsEnemy(loc.Forward(Dir.N))) ?? Dir.N, false, false);
        }
    }
}
