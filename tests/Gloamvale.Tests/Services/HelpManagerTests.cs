using Gloamvale.Tests.Game;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.ResourceModel;
using Pelvane.Gloamvale.UI;
using PvCommon.Audio;
using PvCommon.Audio.Quarn;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Tests.Services;

public sealed class HelpManagerTests : IDisposable
{
    private const int Once = 1;
    private const int Repeated = 2;
    private const int WithoutItsScene = 3;

    private readonly TestGame _game = new(
        new TipsMaster[] { new() { Id = 5, Title = "Thirst", Description = "Drink." }, new() { Id = 6, Title = "Traps", Description = "Look down." } },
        new HelpMaster[]
        {
            new() { Id = Once, TipsMasterId = 5 },
            new() { Id = Repeated, TipsMasterId = 5, IsRepeat = true },
            new() { Id = WithoutItsScene, TipsMasterId = 6, DramaMasterId = 404 },
        });

    private readonly HeadlessPlayer _player;
    private readonly HelpManager _helps;

    public HelpManagerTests()
    {
        _player = new HeadlessPlayer(_game.Loop);
        GameTemplates.Add(World.Current.Resources);
        var panel = Canvas.Create("Dialogs").Object;
        var dialogs = new DialogManager().Create(panel, panel, CancellationToken.None, 0);
        var dramas = new DramaManager(_game.Model, new AssetManager(), new AudioPlayer(new AudioEngineQuarn(panel)), null, panel);
        _helps = new HelpManager(dramas, dialogs, () => _game.Model.Masters, _game.Model.ReadDramaModel, _game.Model.ReadTipsModel);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void AdviceComesOnceUnlessItIsForcedOrRepeated()
    {
        Assert.True(_helps.ExistsHelp(Once));
        Assert.Equal("Thirst", Read(_helps.PlayHelpAsync(Once)));
        Assert.False(_helps.ExistsHelp(Once));
        Assert.Null(Read(_helps.PlayHelpAsync(Once)));
        Assert.Equal("Thirst", Read(_helps.ForcePlayHelpAsync(Once)));
        Assert.Equal("Thirst", Read(_helps.PlayHelpAsync(Repeated)));
        Assert.Null(Read(_helps.PlayHelpAsync(99)));
    }

    [Fact]
    public void AHelpWhoseSceneIsMissingStaysUnread()
    {
        Assert.Throws<ArgumentException>(() => Read(_helps.PlayHelpAsync(WithoutItsScene)));
        Assert.Equal((0, 0), (_game.Model.Repository.ReadDramas.Items.Count(), _game.Model.Repository.ReadTips.Items.Count()));
    }

    [Fact]
    public void AdviceComesUntilThePlayerHasHadEnough()
    {
        Assert.False(Answer(TermDefinition.Common.Back));
        Assert.True(Answer(TermDefinition.Common.Decide));
        _game.Loop.Step(30);
        var answer = _helps.PlaySuppressibleTipsAsync(Once, isCancellable: true);
        _game.Loop.Step(30);
        _player.Click(TermDefinition.DungeonTipsDialog.Suppression);
        _player.Click(TermDefinition.Common.Decide);
        Assert.True(_game.Loop.StepUntilDone(answer));
        Assert.True(_helps.PlaySuppressibleTipsAsync(Once, isCancellable: true).IsCompletedSuccessfully);

        bool Answer(string label)
        {
            var answer = _helps.PlaySuppressibleTipsAsync(Once, isCancellable: true);
            _game.Loop.Step(30);
            _player.Click(label);
            return _game.Loop.StepUntilDone(answer);
        }
    }

    [Fact]
    public void AdviceOverAnotherWindowLeavesItALittleLighter()
    {
        _ = (_helps.PlaySuppressibleTipsAsync(Once, isCancellable: false), _helps.PlaySuppressibleTipsAsync(WithoutItsScene, isCancellable: false));
        _game.Loop.Step(30);
        float[] darkness = [.. World.Current.Find("Dialogs")!.GetComponentsInChildren<DialogBase>().Select(static window => window.Object.GetComponent<Image>()!.Color.A)];
        Assert.Equal([0.7f, 0.65625f], darkness);
    }

    /// <summary>The title of the advice that appears, which is then closed.</summary>
    private string? Read(Task help)
    {
        _game.Loop.Step(Time.StepsPerSecond);
        var title = _player.Texts.FirstOrDefault();
        if (title is not null)
        {
            _player.Click(TermDefinition.Common.Close);
        }

        _game.Loop.StepUntilDone(help);
        _game.Loop.Step(30);
        return title;
    }
}
