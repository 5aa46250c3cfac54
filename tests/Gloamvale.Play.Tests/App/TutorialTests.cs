using InGame;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Dungeon;
using Quarn;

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
    public void TheShortestWayLeadsPastEveryLessonAndIsHardOnWhoeverIgnoresThem()
    {
        Begin();
        var (isStarved, shoves, last) = (false, 0, Loc.Zero);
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

            isStarved |= run.FloorNumber == 2 && run.Player.Satiety == 0;
            shoves += run.FloorNumber == 2 && run.FloorTurnCount > 1 && (run.Player.Loc.Row > last.Row || run.Player.Loc.Col < last.Col) ? 1 : 0;
            last = run.Player.Loc;
            new Bot(run, 1).HeadForStairs();
            return run.FloorNumber == 3;
        });

        string[] lessons =
        [
            "Walking", "Diagonals", "Picking Things Up", "Weapons", "Attacking", "Traps", "Getting Hungry", "Find the Stairs",
            "Dashing", "Throwing", "Arrows", "Taking Aim", "Looking Around",
        ];
        // Luck decides about their order: a beaten slime may leave food, and then hunger speaks up at once.
        Assert.Equal(lessons.Order(), read.Intersect(lessons).Order());
        Assert.True(isStarved);
        Assert.InRange(shoves, 4, 100);
    }

    [Fact]
    public void ABlowThatComesAsATipOpensDoesNotCloseIt()
    {
        Begin();
        _host.StepUntil(() => _host.Scene.DialogManager.CurrentDialog is { IsLoaded: true, DataContext: DungeonTipsDialogModel });

        foreach (var isStillOpen in (bool[])[true, false])
        {
            _host.Loop.Step(Time.StepsPerSecond / 3);
            _host.Player.Press(Key.X);
            _host.Loop.Step(Time.StepsPerSecond / 3);
            Assert.Equal(isStillOpen, _host.Scene.DialogManager.IsShowing);
        }
    }

    private void Begin()
    {
        _host.SkipBeginning();
        _host.GoTo<DungeonPage>(PageGroupNames.DungeonKey, new DungeonGroupModel(_host.Game, _host.Game.DungeonModel.FindTutorialDungeonMasterId()!.Value, 1, 1, 1));
    }
}
