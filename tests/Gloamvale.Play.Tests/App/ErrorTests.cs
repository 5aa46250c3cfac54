using System.Reflection;
using GeneratedCommon.Api;
using GeneratedCommon.Tasks;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.Pages.Startup;
using PvCommon.Loader;
using Quarn;
using TaskNavigation.GroupNavigation;
using ApplicationException = GeneratedCommon.Api.ApplicationException;

namespace Gloamvale.Play.Tests.App;

public sealed class ErrorTests : IDisposable
{
    private readonly DataFolder _folder = new();

    private static string Unexpected => TermDefinition.Common.UnexpectedErrorMessage;

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData("task")]
    [InlineData("component")]
    [InlineData("page")]
    public void AFailureIsLoggedAndShownOnceAndLeadsToTheTitle(string source)
    {
        using var host = new GameHost(_folder.Path, Device.Gamepad) { ExpectsErrors = true };
        host.SkipBeginning();
        if (source == "page")
        {
            host.Loop.World.Resources.Add(new Template("Pages/HomePage", static () => throw new InvalidOperationException("broken")));
            host.PressStart();
        }
        else if (source == "task")
        {
            host.GoTo<HomePage>(PageGroupNames.HomeKey);
            Task.Run(static () => throw new InvalidOperationException("broken")).FireAndForget();
        }
        else
        {
            host.GoTo<HomePage>(PageGroupNames.HomeKey).Object.AddComponent(new Failing());
        }

        host.Await(Unexpected);
        host.Hands.Use("To Title", Key.X, GamepadButtons.South);

        host.AwaitPage<StartupTitlePage>();
        host.Loop.Step(60);
        Assert.False(host.Scene.DialogManager.IsShowing, host.Player.ToString());
        Assert.Contains("broken", Assert.Single(host.TakeErrors()).Text);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OnlyADeveloperReadsTheCauseOfAnError(bool isDevelopment)
    {
        using var host = new GameHost(_folder.Path);
        host.AwaitPage<StartupTitlePage>();
        var dialogs = new ExceptionDialogManager(MainScene.Current!.CreateMainSceneDialogGroup(), static () => false, isDevelopment);

        dialogs.Enqueue([new ApplicationException(ApplicationErrorType.None, "told", new InvalidOperationException("the cause"))]);
        _ = dialogs.ShowAsync(static _ => { }, static _ => { });

        host.Await("To Title");
        Assert.Equal(isDevelopment, host.Player.Texts.Single(static text => text.Contains("told")).Contains("the cause"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AfterAFailureInARunThePlayerDecidesWhetherItIsKept(bool deletes)
    {
        using var host = new GameHost(_folder.Path, Device.Keyboard) { ExpectsErrors = true };
        host.BeginRun();
        host.Run!.Object.AddComponent(new Failing());
        host.Await(Unexpected);

        if (deletes)
        {
            host.Click("Delete Adventure", "Delete Adventure");
        }
        else
        {
            // The attack key loses nothing.
            host.Player.Press(Key.X);
        }

        host.AwaitPage<StartupTitlePage>();
        Assert.Single(host.TakeErrors());
        Assert.Empty(Global.KinemoraView!.Children);
        Assert.Equal(!deletes, host.Game.DungeonModel.DungeonInterruptionStorage.Exists());
        Assert.Equal(!deletes, host.Player.Texts.Contains("Delete Adventure"));
    }

    [Fact]
    public void AFailureAtATurnsEndDoesNotLeaveTheRunStandingStill()
    {
        using var host = new GameHost(_folder.Path, Device.Keyboard) { ExpectsErrors = true };
        host.BeginRun();

        // The run saves itself at the end of a turn.
        typeof(MainSystem).GetField("_interruptionManager", BindingFlags.Instance | BindingFlags.NonPublic)!.SetValue(host.Run, null);
        host.StepUntil(() =>
        {
            host.Player.Press(Key.X, frames: 4);
            return host.Scene.DialogManager.IsShowing;
        });

        host.Await(TermDefinition.Common.GoBackTitle);
        host.Player.Press(Key.X);
        host.AwaitPage<StartupTitlePage>();
        Assert.NotEmpty(host.TakeErrors());
    }

    [Theory]
    [InlineData("en_US", "Quit")]
    [InlineData("ja_JP", "終了する")]
    [InlineData("zh_TW", "結束遊戲")]
    public void AFailedStartSaysWhyAndOffersToQuit(string locale, string quit)
    {
        using var host = new GameHost(_folder.Path, Device.Keyboard, locale: locale) { ExpectsErrors = true };

        // The scene can't add its own group under a key that is taken.
        host.Scene.GroupNavigator.Add(PageGroupItem.Item(PageGroupNames.HomeKey, () => new StartupGroupModel(host.Game), static model => new StartupNavigator(model)));
        host.Await(quit);
        host.Player.Press(Key.Enter);

        host.StepUntil(() => host.Loop.World.IsQuitting);
        Assert.Single(host.TakeErrors());
    }

    [Fact]
    public void ATitleThatKeepsFailingEndsInOneLastMessage()
    {
        using var host = new GameHost(_folder.Path) { ExpectsErrors = true };
        host.Loop.World.Resources.Add(new Template("Pages/StartupTitlePage", static () => throw new InvalidOperationException("broken")));

        host.Await("Quit");
        Assert.DoesNotContain(Unexpected, host.Player.Texts);
        host.Click("Quit");

        host.StepUntil(() => host.Loop.World.IsQuitting);
        Assert.NotEmpty(host.TakeErrors());
    }

    [Fact]
    public void EachKindOfFailureHasItsMessageOrNone()
    {
        using var host = new GameHost(_folder.Path);
        host.AwaitPage<StartupTitlePage>();
        var offline = new HttpClientException("", "", HttpClientExceptionType.OutOfSignalArea, null, canRetry: false);
        (Exception Failure, string[] Messages)[] cases =
        [
            (new InvalidOperationException("", new OperationCanceledException()), []),
            (new ApplicationException(ApplicationErrorType.Retry, "later"), []),
            (new AggregateException(new TaskCanceledException(), new AggregateException(new IOException())), [TermDefinition.Common.IOErrorMessage]),
            (offline, [TermDefinition.Common.OutOfSignalAreaErrorMessage]),
            (new ResourceLoaderException("", "a", offline), [TermDefinition.Common.ConnectionTimeoutErrorMessage]),
            (new ResourceLoaderException("", "hero.png"), ["Some of the game's files couldn't be read.\r\nhero.png"]),
        ];

        Assert.All(cases, static c => Assert.Equal(c.Messages, ExceptionHandler.ToApplicationExceptions(c.Failure).Select(static error => error.Message)));
    }

    private sealed class Failing : QuarnBehaviour
    {
        protected override void Update() => throw new InvalidOperationException("broken");
    }
}
