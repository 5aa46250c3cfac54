/*
 * Checks that finished runs reach leaderboards and achievements, and that ended expeditions are
 * announced, by driving a real host and reading its screen. xUnit creates the class anew for each
 * case, so each gets its own folder and a started host. Tests report through Social and look up
 * the outcome with Read, which opens the standings window as a player would. Restart starts a
 * second host on the same folder, which shows what was kept on disk. Where the outside service
 * matters, small fakes at the end stand in for it.
 */
using GeneratedCommon;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Home;
using PvCommon.UI.Controls;
using Quarn;
using TaskNavigation.Behaviours;

namespace Gloamvale.Play.Tests.App;

/// <summary>Scores, achievements and notifications in the real program.</summary>
public sealed class ServiceTests : IDisposable
{
    private const int Gloamwell = 2;
    /// <summary>
    /// Here the lowest value wins and is shown as a time, whereas Gloamwell keeps the highest as a
    /// plain number.
    /// </summary>
    private const int TimeAttack = 3;

    private readonly DataFolder _folder = new();
    private GameHost _host;

    public ServiceTests() => _host = Start();

    /// <summary>
    /// Looked up at each use, because Restart replaces the host and its controller with it.
    /// </summary>
    private SocialController Social => _host.Scene.GetDataBagValue<SocialController>()!;

    /// <summary>
    /// The host goes first, since it works on files in the folder.
    /// </summary>
    public void Dispose()
    {
        _host.Dispose();
        _folder.Dispose();
    }

    /// <summary>
    /// A dash stands for no score. A boosted clear earns the achievement without a score, a defeat
    /// in Gloamwell a score without the achievement, and giving up neither. In the time attack a
    /// defeat has no time to show.
    /// </summary>
    [Theory]
    [InlineData(Gloamwell, DungeonResultType.GameClear, false, "500 True")]
    [InlineData(Gloamwell, DungeonResultType.GameClear, true, "— True")]
    [InlineData(Gloamwell, DungeonResultType.GameOver, false, "500 False")]
    [InlineData(Gloamwell, DungeonResultType.GiveUp, false, "— False")]
    [InlineData(TimeAttack, DungeonResultType.GameOver, false, "— False")]
    public void ARunCountsForItsScoreAndAchievement(int dungeonId, DungeonResultType type, bool isBoosted, string expected)
    {
        Social.ReportDungeonResult(CreateResult(dungeonId, type, 500, isBoosted));

        Assert.Equal(expected, $"{Read(Social.ShowLeaderboardUI, dungeonId).Score} {Read(Social.ShowAchievementsUI, dungeonId).IsReached}");
    }

    [Fact]
    public void TheHighestScoreAndTheLowestTimeAreKept()
    {
        // The best values, 300 and 95, are neither first nor last, so keeping the first or the
        // latest report would fail.
        foreach (var value in (int[])[100, 95, 300, 200])
        {
            Social.ReportDungeonResult([CreateResult(Gloamwell, DungeonResultType.GameClear, value), CreateResult(TimeAttack, DungeonResultType.GameClear, value)]);
        }

        // The values must come back from the folder, not from the memory of the first host.
        Restart();

        Assert.Equal("300", Read(Social.ShowLeaderboardUI, Gloamwell).Score);
        Assert.Equal(TimeSpan.FromSeconds(95).FormatDigital(), Read(Social.ShowLeaderboardUI, TimeAttack).Score);
    }

    /// <summary>
    /// One content breaks off in the middle of the JSON; the other is valid JSON but holds no
    /// scores.
    /// </summary>
    [Theory]
    [InlineData("{\"Scores\": ")]
    [InlineData("{}")]
    public void ADamagedFileIsSetAsideAndFilledAgainFromTheRankings(string content)
    {
        // Goes straight into the rankings without a report, so the 700 read below can't come from
        // the services' own file.
        _host.Game.DungeonModel.RankingStorage.Add(CreateResult(Gloamwell, DungeonResultType.GameClear, 700));
        var path = Path.Combine(_folder.Path, LocalGameServices.FileName);
        File.WriteAllText(path, content);

        Restart();

        Assert.Equal("700", Read(Social.ShowLeaderboardUI, Gloamwell).Score);
        // The old content must survive under another name, unchanged.
        Assert.Equal(content, File.ReadAllText($"{path}.damaged"));
    }

    [Fact]
    public void ARefusedSignInIsToldAndStopsTheReports()
    {
        var services = new RefusingServices();
        // A second controller beside the host's own, so that the refusal comes from the fake while
        // the message appears in the real scene.
        var social = new SocialController(_host.Game.OptionModel, services, _host.Scene);

        var signIn = social.ManuallySignIn(isForce: true);
        _host.Await("Signing in failed");
        social.ReportDungeonResult(CreateResult(Gloamwell, DungeonResultType.GameClear, 1));
        // Leaves a late report time to arrive before the count is checked.
        _host.Loop.Step(2000);

        // A refusal is an ordinary result: the task completes with false instead of throwing.
        Assert.True(signIn is { IsCompletedSuccessfully: true, Result: false });
        Assert.False(OptionModel.LoadClientConfigInternal(_host.Scene.RootStorage).IsSignin);
        Assert.Equal(0, services.Reports);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheEndOfAnExpeditionIsToldOnceToWhoWantsIt(bool isWanted)
    {
        var master = _host.Game.Masters.Expeditions.First();
        // Puts the start one minute further back than the expedition lasts, so one of 30 minutes
        // began 31 minutes ago and is already over.
        var expedition = new CurrentExpedition(new ExpeditionCharacter(), master.Id, DateTimeOffset.UtcNow.AddMinutes(-master.Minutes - 1));
        _host.Game.Change(SyncDifference.Update(nameof(CurrentExpedition), expedition.With(_host.Game.Masters)));
        var message = $"{master.Name}: the expedition is back!";

        // Switching on first lets the notice be scheduled, so the false case shows that switching
        // off withdraws it, and the true case that setting the same value again doesn't double it.
        _host.Game.OptionModel.UsePushNotifications = true;
        _host.Game.OptionModel.UsePushNotifications = isWanted;
        _host.Loop.Step(60);
        Assert.Equal(isWanted, _host.Player.Texts.Contains(message));

        // By now the message has gone and must not have come back.
        _host.Loop.Step(120);
        Assert.DoesNotContain(message, _host.Player.Texts);
    }

    [Fact]
    public void TheEndOfAnExpeditionIsToldInTheLanguageThatWasChosenMeanwhile()
    {
        var (game, notice) = (_host.Game, new LastNotice());
        using var controller = new LocalNotificationController(notice, game.OptionModel, game.ExpeditionModel, _host.Scene);
        var expedition = game.ExpeditionModel.StartExpedition(game.Masters.Expeditions.First().Id, new ExpeditionCharacter { CharacterMasterId = 1 })!;
        controller.Schedule(expedition);
        var english = notice.Message;

        LocalizationManager.SetCurrentLanguageCode(LanguageCode.Ja);
        // Nothing here schedules again; the controller has to replace the message itself after the
        // change of language.
        _host.StepUntil(() => notice.Message != english);

        // The expected text is put together after the switch, so it uses the format of the new
        // language.
        Assert.Equal(string.Format(TermDefinition.HomePage.ExpeditionFinishedMessageFormat, game.Masters.Expeditions.First().Name), notice.Message);
    }

    /// <summary>
    /// An unescaped &amp; would end the subject early, and the line break must arrive as %0D%0A.
    /// The Japanese letter becomes its three UTF-8 bytes.
    /// </summary>
    [Fact]
    public void AMailKeepsEveryCharacter() => Assert.Equal(
        "mailto:help@example.invalid?subject=a%20%26%20b&body=%E3%81%82%0D%0A%3F",
        SupportMenuDialog.CreateMailLink("help@example.invalid", "a & b", "あ\r\n?").AbsoluteUri);

    /// <summary>
    /// Waits for a first page of any kind, so that the scene can be used by the time a test begins.
    /// </summary>
    private GameHost Start()
    {
        var host = new GameHost(_folder.Path);
        host.AwaitPage<PageViewBase>();
        return host;
    }

    /// <summary>
    /// The old host has to be closed before another one opens the same folder.
    /// </summary>
    private void Restart()
    {
        _host.Dispose();
        _host = Start();
    }

    /// <summary>
    /// One value serves as score and as seconds, so the same helper suits both kinds of
    /// leaderboard.
    /// </summary>
    private AdventureResult CreateResult(int dungeonId, DungeonResultType type, int value, bool isBoosted = false) => new AdventureResult
    {
        DungeonMasterId = dungeonId,
        CharacterMasterId = 1,
        ResultType = type,
        ResultContent = "",
        Score = value,
        ElapsedSeconds = value,
        IsBoosted = isBoosted,
        Date = DateTimeOffset.Now,
    }.With(_host.Game.Masters);

    /// <summary>
    /// Unlocks the dungeon first so that its row can be found. The task of show is kept, not
    /// awaited, because it ends after the window is closed, and the loop moves only when stepped
    /// from here. Waiting for both the task and the window to be gone lets the next call find its
    /// own window. Single fails if the dungeon has no row or several.
    /// </summary>
    private StandingContentModel Read(Func<Task> show, int dungeonId)
    {
        _host.Game.DungeonModel.UnlockDungeon(dungeonId);
        var shown = show();
        _host.Loop.Step(30);
        var rows = ((StandingsDialogModel)_host.Loop.World.Find<StandingsDialog>()!.DataContext!).ContentModels;
        _host.Player.Press(Key.Escape);
        _host.StepUntil(() => shown.IsCompleted && _host.Loop.World.Find<StandingsDialog>() is null);
        return rows.Single(row => row.DungeonName == _host.Game.Masters.GetDungeon(dungeonId)!.DungeonName);
    }

    private sealed class RefusingServices : IGameServices
    {
        public int Reports { get; private set; }

        public bool IsAuthenticated => false;

        public Task<bool> AuthenticateAsync() => Task.FromResult(false);

        public Task<SignInStatus> ManuallyAuthenticateAsync() => Task.FromResult(SignInStatus.Canceled);

        /// <summary>
        /// Passes through the achievement's method, so Reports counts both kinds.
        /// </summary>
        public Task<bool> ReportScoreAsync(string leaderboardId, long score) => ReportAchievementAsync(leaderboardId);

        public Task<bool> ReportAchievementAsync(string achievementId)
        {
            Reports++;
            return Task.FromResult(false);
        }

        public Task ShowLeaderboardsAsync() => Task.CompletedTask;

        public Task ShowAchievementsAsync() => Task.CompletedTask;
    }

    private sealed class LastNotice : ILocalNotification
    {
        public string? Message { get; private set; }

        public void Schedule(DateTimeOffset fireDate, string message) => Message = message;

        /// <summary>
        /// Drops the message whatever the date, as one notice is remembered at a time.
        /// </summary>
        public void Cancel(DateTimeOffset fireDate) => Message = null;

        public void BadgeClear()
        {
        }
    }
}
