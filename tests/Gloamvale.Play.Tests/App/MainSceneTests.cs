using System.Numerics;
using System.Reactive.Subjects;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.Pages.Startup;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;
using PvCommon.UI.Controls;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests.App;

public sealed class MainSceneTests : IDisposable
{
    private readonly DataFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void AQuestionGoesWithItsPage()
    {
        using var host = new GameHost(_folder.Path, Device.Keyboard);
        var page = host.AwaitPage<StartupTitlePage>();
        var question = page.GetDialogGroup().ShowAsync("Still there?", CommonDialogMode.OkCancel);
        host.Await("Still there?");

        host.GoTo<StartupTitlePage>(PageGroupNames.StartupTitleKey);

        Assert.DoesNotContain("Still there?", host.Player.Texts);
        Assert.True(question.IsCanceled);
    }

    [Theory]
    [InlineData(null, true)]
    [InlineData(false, false)]
    public void ARightClickPressesNothingAndStepsBackUnlessThatCostsSomething(bool? costlyAnswer, bool isClosed)
    {
        using var host = new GameHost(_folder.Path);
        var model = new CommonDialogModel("", "Still there?", CommonDialogMode.OkCancel, null) { CostlyAnswer = costlyAnswer };
        var question = host.AwaitPage<StartupTitlePage>().GetDialogGroup().ShowAsync<bool?>(model, CancellationToken.None, CancellationToken.None);
        host.Await("Still there?");
        host.Loop.Step(60);
        var ok = host.Scene.Object.GetComponentsInChildren<Text>().Single(static text => text.PlainContent == TermDefinition.Common.Ok);

        host.Player.MovePointer(ok.RectTransform.WorldBounds.Center, PointerButtons.Secondary);
        host.Player.MovePointer(ok.RectTransform.WorldBounds.Center);

        host.Loop.Step(60);
        Assert.Equal(isClosed, question.IsCompleted);
        Assert.False(question is { IsCompleted: true, Result: true });
    }

    [Fact]
    public void ARefusalSoundsLikeOneAndArrowsSoundLikeTheClickOnATab()
    {
        using var host = new GameHost(_folder.Path, Device.Keyboard);
        var dialogs = host.AwaitPage<StartupTitlePage>().GetDialogGroup();

        _ = dialogs.RefuseAsync("No.");
        Assert.Equal([SoundEffects.EffectEmptyAction], Listen());
        host.Player.Press(Key.C);
        Listen();

        host.Game.ItemModel.ResetBaggageItem([new Item(1, 100, 0, null, false)]);
        _ = dialogs.ShowAsync(new DialogModelFactory(host.Game).CreateHomeItemSelection(ItemStorageType.Baggage));
        Listen();
        host.Player.Press(Key.Right);
        Assert.Equal([SoundEffects.SystemOk], Listen());

        IEnumerable<IPlayList> Listen()
        {
            var heard = new HashSet<IPlayList>();
            for (var frame = 0; frame < Time.StepsPerSecond; frame++)
            {
                heard.UnionWith(host.Scene.AudioPlayer.AudioSequencers.Select(static sound => sound.PlayList).Where(static sound => sound.Category == AudioCategories.SoundEffect));
                host.Loop.Step();
            }

            return heard;
        }
    }

    [Fact]
    public void ScenesThatAreAskedForTogetherPlayOneAfterTheOtherAboveADialog()
    {
        using var host = new GameHost(_folder.Path, showsScenes: true);
        var question = host.AwaitPage<StartupTitlePage>().GetDialogGroup().ShowAsync("Still there?");
        host.Await("Still there?");
        var helps = host.Scene.GetDataBagValue<HelpManager>()!;
        var dramas = host.Scene.GetDataBagValue<DramaManager>()!;
        Task[] plays = [helps.PlayHelpAsync(2000), helps.PlayHelpAsync(2000), dramas.Play(DramaCategory.Help, 2001, null, default)];
        var scenes = new HashSet<DramaView>();
        host.Player.Press(Key.Escape);
        host.Await(TermDefinition.MainScene.BackKeyDisabled);

        host.StepUntil(() =>
        {
            if (dramas.IsPlaying)
            {
                scenes.Add(Assert.Single(host.Scene.Object.GetComponentsInChildren<DramaView>()));
                host.Player.Click(new Vector2(0, 400));
            }

            return plays.All(static play => play.IsCompleted);
        });

        Assert.Equal(2, scenes.Count);
        Assert.False(question.IsCompleted);
        Assert.NotNull(host.Loop.World.Events.Selected?.GetComponentInParent<DialogBase>());
    }

    [Fact]
    public void AHelpThatItsPageCutsShortStaysUnread()
    {
        using var host = new GameHost(_folder.Path, showsScenes: true);
        host.AwaitPage<StartupTitlePage>();
        var helps = host.Scene.GetDataBagValue<HelpManager>()!;
        _ = helps.PlayHelpAsync(2000);

        host.GoTo<StartupTitlePage>(PageGroupNames.StartupTitleKey);

        Assert.Null(host.Loop.World.Find<DramaView>());
        Assert.True(helps.ExistsHelp(2000));
    }

    [Fact]
    public void TheBusyMarkKeepsInputAwayUntilTheLastWorkHasEnded()
    {
        using var host = new GameHost(_folder.Path, Device.Keyboard);
        host.AwaitPage<StartupTitlePage>();
        var loading = host.Scene.GetDataBagValue<ILoading>()!;
        var work = new TaskCompletionSource();
        Subject<int> start = new(), end = new();
        var first = loading.LoadingOn(_ => work.Task, default);
        loading.LoadingOn(start, end, default);

        // An end without a start must not release what somebody else holds.
        end.OnNext(0);
        start.OnNext(0);
        work.SetException(new IOException());
        host.Hands.Use("Start", Key.X, default);
        host.Loop.Step(30);
        Assert.True(first.IsFaulted);
        Assert.False(host.Scene.DialogManager.IsShowing);

        end.OnNext(0);
        host.PressStart();
        host.Await("English");
    }

    [Fact]
    public void AnyThreadMayAskForTheBusyMark()
    {
        using var host = new GameHost(_folder.Path);
        host.AwaitPage<StartupTitlePage>();
        var indicator = host.Scene.LoadingIndicator;
        var mark = host.Loop.StepUntilDone(Task.Run(indicator.Hold));
        host.StepUntil(() => indicator.IsLoading);

        host.Loop.StepUntilDone(Task.Run(mark.Dispose));
        host.StepUntil(() => !indicator.IsLoading);
    }

    [Theory]
    [InlineData("ja_JP", false)]
    [InlineData("en_GB", true)]
    [InlineData("C", true)]
    public void ConsentIsAskedForByRegionUntilItIsGiven(string locale, bool isAsked)
    {
        using var host = new GameHost(_folder.Path, locale: locale);
        host.AwaitPage<StartupTitlePage>();
        host.Game.Masters.OptionMenuSettingMaster.Items = [new OptionMenuPrivacyPolicy { Title = "Policy", Url = "https://127.0.0.1/" }];
        var consent = Ask();
        if (isAsked)
        {
            host.Await("Policy");
            host.Click("Close");
            host.Await(TermDefinition.GdprController.Retry);
            host.Click("Close", "Agree");
        }

        Assert.True(consent.IsCompletedSuccessfully);
        Assert.Equal(isAsked, host.Game.OptionModel.GetGdprAgreed());
        Assert.True(Ask().IsCompletedSuccessfully);

        Task Ask() => GdprController.GdprConsentRequestAsync(host.Scene.CreateMainSceneDialogGroup(), host.Game, default);
    }
}
