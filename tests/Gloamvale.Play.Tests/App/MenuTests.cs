/*
 * Plays the menus of the real program through a GameHost, which Start opens on a data folder of
 * the test's own and with one input device. Some tests walk in from the village by button, click
 * and key, while others put a single dialog on the current page with Show or ShowOptions and read
 * from the returned task whether it has closed. Nothing happens between calls unless the host's
 * loop is stepped, so input is followed by a wait for a text, a window or a page, or by a fixed
 * number of frames.
 */
using GeneratedCommon;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Pages.Home;
using Quarn;
using TaskNavigation.Behaviours;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests.App;

/// <summary>The option, support and records menus, and the credits, in the real program.</summary>
public sealed class MenuTests : IDisposable
{
    /// <summary>
    /// Holds the saves of one test. xUnit makes a new instance of the class for each case, so no
    /// case finds the records or options of another.
    /// </summary>
    private readonly DataFolder _folder = new();
    /// <summary>
    /// Set by Start, which must come first in a test: the helpers and Dispose use the host without
    /// a null check.
    /// </summary>
    private GameHost _host = null!;

    /// <summary>
    /// Makes a new factory at each use, over the game of the host that is running now.
    /// </summary>
    private DialogModelFactory Dialogs => new(_host.Game);

    private OptionModel Options => _host.Game.OptionModel;

    public void Dispose()
    {
        // The host goes before the folder, because the program runs on files in it.
        _host.Dispose();
        _folder.Dispose();
    }

    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Keyboard)]
    [InlineData(Device.Gamepad)]
    public void EveryOptionLeadsSomewhere(Device device)
    {
        var hands = Start(device);
        // Marks the opening as read before the menus are tried, so that watching it at the end is
        // a repeat and leads home.
        _host.Game.DungeonModel.SetOpeningRead();
        _host.Settle();

        OpenOptions();
        hands.Choose("Sound");
        hands.Await("Music");
        // Closing the sound window leaves the option menu open beneath it, which is why the next
        // row is chosen without opening the menu again.
        CloseFront();
        hands.Choose("Notifications");
        hands.Await("(OFF)");
        hands.Choose("Credits");
        hands.Await("Main Programmer");
        CloseFront();
        hands.Choose("Licences");
        _host.StepUntil(() => _host.Loop.World.Find<LicenseDialog>() is { IsLoaded: true });
        // The list pattern matches only when the licences are the sole window. The option menu is
        // gone by then, so after closing them the test has to start again from the village.
        _host.StepUntil(() => _host.Windows is [LicenseDialogModel]);
        // Reads the configuration back from storage and not from the running model, which shows
        // that switching the notifications off was also saved.
        Assert.False(OptionModel.LoadClientConfigInternal(_host.Scene.RootStorage).UsePushNotifications);
        CloseFront();

        OpenOptions();
        hands.Choose("How to Play");
        _host.StepUntil(() => _host.Loop.World.Find<GameGuideDialog>() is { IsLoaded: true });
        CloseFront();

        OpenOptions();
        hands.Choose("Support");
        hands.Choose("Ideas and Wishes");
        // The form goes to the clipboard, so that is where its text is checked. The second form
        // must replace the first, since StartsWith would fail on text added behind it.
        Assert.Contains("Please write below", Platform.Clipboard.Text, StringComparison.Ordinal);
        hands.Choose("Report a Problem");
        hands.Await("The form is on your clipboard");
        Assert.StartsWith("Report a Problem", Platform.Clipboard.Text, StringComparison.Ordinal);
        Assert.Contains(Platform.OperatingSystem, Platform.Clipboard.Text, StringComparison.Ordinal);
        CloseFront();

        OpenOptions();
        hands.Choose("Support");
        hands.Choose("Questions and Answers");
        _host.StepUntil(() => _host.Loop.World.Find<FaqDialog>() is { IsLoaded: true });
        CloseFront();

        OpenOptions();
        hands.Choose("Watch the Opening");
        Assert.Equal(DungeonGroupModel.ExecMode.Opening, AwaitDungeonMode());

        // Not on to the tutorial, as after the first time.
        _host.AwaitPage<HomePage>();

        void OpenOptions()
        {
            _host.AwaitVillage();
            // Something must be selected once the village is back, or keys and gamepad would have
            // no place to start from.
            Assert.NotNull(_host.Loop.World.Events.Selected);
            hands.Press("Options", Key.M, GamepadButtons.Start);
        }
    }

    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Keyboard)]
    [InlineData(Device.Gamepad)]
    public void EveryRecordOpensItsWindow(Device device)
    {
        var hands = Start(device);
        _host.Settle();
        (string Row, Predicate<object> IsItsWindow)[] rows =
        [
            ("Rankings", static window => window is RankingSelectionDialogModel),
            (TermDefinition.GallerySelectionDialog.EnemyGallery, static window => window is GallerySelectionDialogModel { GalleryType: GalleryMasterType.Enemy }),
            (TermDefinition.GallerySelectionDialog.ItemGallery, static window => window is GallerySelectionDialogModel { GalleryType: GalleryMasterType.Item }),
            (TermDefinition.GallerySelectionDialog.EquipmentGallery, static window => window is GallerySelectionDialogModel { GalleryType: GalleryMasterType.Equipment }),
            ("Adventure History", static window => window is AdventureResultSelectionDialogModel),
            ("Battle Record", static window => window is PlayRecordDialogModel),
            ("Achievements", static window => window is StandingsDialogModel { Title: "Achievements" }),
            ("Leaderboards", static window => window is StandingsDialogModel { Title: "Leaderboards" }),
        ];

        // All rows are tried in one start of the program. A round ends in the village, where the
        // next click finds the records button again.
        foreach (var (row, isItsWindow) in rows)
        {
            _host.Player.Click(TermDefinition.MemoriesDialog.Title);
            hands.Choose(row);
            // Waits until one window is left and it is the right one. The type alone wouldn't do,
            // as the three galleries share a model and so do achievements and leaderboards; the
            // predicates therefore look at the gallery type or the title too.
            _host.StepUntil(() => _host.Windows is [var window] && isItsWindow(window));
            CloseFront();
            _host.AwaitVillage();
        }
    }

    [Fact]
    public void ARunIsWatchedAgainFromTheRecordsAndChangesNothing()
    {
        var hands = Start(Device.Keyboard);
        _host.BeginRun();
        // The condition is also the player: while a run is on it presses the waiting key, it
        // closes what window is open, and it ends the loop once the village is free.
        _host.StepUntil(() =>
        {
            // Whoever only waits is beaten sooner or later.
            if (_host.Run is not null)
            {
                hands.Press(Key.V, default);
            }

            _host.CloseWindow();
            return _host.IsVillageFree;
        });
        // Counted after the run is over, so that what the run itself brought or cost doesn't blur
        // the comparison with the state after the replay.
        var owned = Possessions.Of(_host.Game);

        _host.Player.Click(TermDefinition.MemoriesDialog.Title);
        hands.Choose("Adventure History");
        _host.AwaitWindow<AdventureResultSelectionDialogModel>();
        hands.Press(Key.Enter, default);
        _host.AwaitWindow<AdventureResultDetailDialogModel>();
        _host.Click(TermDefinition.AdventureResultDetailDialog.Replay);
        // The mode tells a replay from a real run, which would reach the same page.
        Assert.Equal(DungeonGroupModel.ExecMode.DungeonReplay, AwaitDungeonMode());
        _host.Await(TermDefinition.AdventureResultDetailDialog.Replay);
        _host.AwaitWindow<AdventureResultDetailReplayDialogModel>();
        hands.Press(Key.Enter, default);

        _host.AwaitVillage();
        Assert.Equal(owned.Amounts, Possessions.Of(_host.Game).Amounts);
    }

    [Fact]
    public void AMonsterAndItsCrystalEachCountOnceForTheGallery()
    {
        Start(Device.Mouse);
        var gallery = _host.Game.GalleryModel;
        var monsters = Dialogs.CreateGallerySelection(GalleryMasterType.Enemy, null);
        // Takes a monster that also leaves a crystal, since one without it could add only 1 to the
        // progress.
        var monster = monsters.ContentModels.OfType<EnemyGallerySelectionContentModel>().First(static cell => cell.IsDropCrystal);

        gallery.AddGalleryAchievements([gallery.CreateGalleryAchievementEnemy(monster.GalleryMaster.Id, monster.EnemyMaster.Id, 5, 3, false)]);

        var progress = Dialogs.CreateMemories().GetGalleryProgress(GalleryMasterType.Enemy);
        // The top is 2, one for the monster and one for its crystal, although the achievement was
        // added with larger numbers. The bottom is the sum of both totals. The memories model is
        // made after the achievement is added, so that it counts it.
        Assert.Equal((2, monsters.Count.Bottom + monsters.CrystalCount!.Bottom), (progress.Top, progress.Bottom));
    }

    [Fact]
    public void ConfirmClosesTheRankingAfterARun()
    {
        var hands = Start(Device.Keyboard);
        var run = new AdventureResult { DungeonMasterId = 2, CharacterMasterId = 1, ResultContent = "", Date = DateTimeOffset.Now }.With(_host.Game.Masters);
        // The run has to be in the storage before the dialog is made, or there would be no first
        // place to wait for.
        _host.Game.DungeonModel.RankingStorage.Add(run);
        var ranking = Show(Dialogs.CreateAdventureResultSelection(run.DungeonMasterId, run));
        hands.Await("No. 1");

        _host.Player.Press(Key.Enter);
        // A fixed number of frames, and not a wait for the end: if the key does nothing, the
        // assertion below reports it.
        _host.Loop.Step(30);

        Assert.True(ranking.IsCompleted);
    }

    [Fact]
    public void ConfirmClosesAnEmptyList()
    {
        var hands = Start(Device.Keyboard);
        var rankings = Show(Dialogs.CreateRankingSelection());
        // A new folder holds no rankings, so the dialog shows its text for an empty list. Confirm
        // must close it even with no row to act on.
        hands.Await(TermDefinition.RankingSelectionDialog.Empty);

        _host.Player.Press(Key.Enter);
        _host.Loop.Step(30);

        Assert.True(rankings.IsCompleted);
    }

    [Fact]
    public void ThePressThatSwapsTheButtonsDoesNotCloseTheMenu()
    {
        var hands = Start(Device.Gamepad);
        var menu = ShowOptions();

        hands.Choose("ⒶOK, ⒷBack");
        hands.Await("ⒶBack, ⒷOK");
        // The press that confirmed the row has just become the one for going back. If it were read
        // a second time under the new layout, the menu would close here.
        Assert.False(menu.IsCompleted);

        // East now means OK, and the selection is still on the row, so this press swaps the
        // buttons back. Again the menu must survive its own press.
        hands.Press(Key.Enter, GamepadButtons.East);
        hands.Await("ⒶOK, ⒷBack");
        Assert.False(menu.IsCompleted);
    }

    [Fact]
    public void ARunsSettingsSwitchTheGamepadOnWithoutOneToo()
    {
        var hands = Start(Device.Keyboard);
        // Switched off first, so that choosing the row can only switch it on.
        Options.IsUseGamePad = false;
        _ = Show(new DungeonSettingDialogModel(Options));

        hands.Choose("Gamepad");

        hands.Await("No gamepad is connected.");
        Assert.True(Options.IsUseGamePad);
    }

    [Fact]
    public void TheGamepadCanBeSwitchedOnBeforeItIsPluggedIn()
    {
        var hands = Start(Device.Keyboard);
        _ = ShowOptions();

        hands.Choose("Gamepad");
        // The option starts switched on, so the first choice turns it off, and the row for the
        // button layout disappears with it.
        hands.Await("(OFF)");
        Assert.DoesNotContain("ⒶOK, ⒷBack", _host.Player.Texts);

        // The selection has stayed on the row.
        _host.Player.Press(Key.Enter);
        hands.Await("No gamepad is connected.");
        Assert.True(Options.IsUseGamePad);
        // Skips to the first "(ON)" and takes what comes first after it, a button layout or the
        // notifications row. Were the layout row missing or further down, "Notifications" would be
        // found instead and the comparison would fail.
        Assert.Equal("ⒶOK, ⒷBack", _host.Player.Texts.SkipWhile(static text => text != "(ON)").First(static text => text.Contains('Ⓐ') || text == "Notifications"));
    }

    [Fact]
    public void RowsOfUnknownKindsAreLeftOut()
    {
        var hands = Start(Device.Mouse);
        // Replaces the whole menu before it is made, with one row to be left out and one to be
        // kept. With a single switch left, "(ON)" and "(OFF)" can mean no other row.
        _host.Game.Masters.OptionMenuSettingMaster.Items =
            [new OptionMenuSelectLanguage { Title = "Unknown" }, new OptionMenuSocialSignin { Title = "Sign in ({0})" }];
        _ = ShowOptions();

        hands.Choose("(ON)");
        hands.Choose("(OFF)");
        hands.Await("(ON)");
        Assert.DoesNotContain("Unknown", _host.Player.Texts);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OnlyCreditsThatThePlayerAskedForStopForHim(bool isAutomaticOnly)
    {
        Start(Device.Keyboard);
        var roll = Show(Dialogs.CreateCreditTitle(isAutomaticOnly));
        _host.Loop.Step(600);
        var scroll = _host.Loop.World.Find<CreditTitleDialog>()!.Object.GetComponentInChildren<ScrollView>()!;
        // The position falls as the roll advances. Both kinds run alike up to here, and only the
        // one asked for offers a button to close it.
        Assert.InRange(scroll.VerticalNormalizedPosition, 0.7f, 0.85f);
        Assert.Equal(!isAutomaticOnly, _host.Player.Texts.Contains("Close"));

        _host.Player.Press(Key.Down);
        _host.Loop.Step(600);
        // The key holds the roll that was asked for, so it stays at 0.6 or above. The automatic
        // one ignores the key and has passed below that after the same 600 frames.
        Assert.Equal(isAutomaticOnly, scroll.VerticalNormalizedPosition < 0.6f);

        _host.Loop.Step(1800);
        // After 3000 frames in all, the automatic roll has ended and closed by itself, while the
        // held one is still open.
        Assert.Equal(isAutomaticOnly, roll.IsCompleted);
    }

    private Hands Start(Device device)
    {
        _host = new GameHost(_folder.Path, device);
        // Any page will do, since the tests only need the program to have come far enough to show
        // one.
        _host.AwaitPage<PageViewBase>();
        return _host.Hands;
    }

    /// <summary>
    /// Opens a dialog straight on the current page, past the menus that lead to it. The task
    /// completes when the dialog closes, which the tests use as their sign of it.
    /// </summary>
    private Task Show(object model) => _host.Scene.GetCurrentPageDialogGroup().ShowAsync(model);

    private Task<OptionMenuDialogResult> ShowOptions() =>
        _host.Scene.GetCurrentPageDialogGroup().ShowAsync<OptionMenuDialogResult>(Dialogs.CreateOptionMenu());

    private DungeonGroupModel.ExecMode AwaitDungeonMode()
    {
        // The page can be current before it has its model, and the mode is read from the model, so
        // both are awaited.
        _host.StepUntil(() => _host.Scene.GroupNavigator.CurrentPage is DungeonPage { DataContext: not null });
        return ((DungeonPageModel)((DungeonPage)_host.Scene.GroupNavigator.CurrentPage!).DataContext!).GroupModel.Mode;
    }

    /// <summary>Two windows may say "Close", so the mouse's player uses the back key.</summary>
    private void CloseFront()
    {
        // Frames pass before the press so that the window can take input, and after it so that the
        // next step finds the window gone.
        _host.Loop.Step(30);
        if (_host.Player.Gamepad is null)
        {
            _host.Player.Press(Key.Escape);
        }
        else
        {
            _host.Player.Press(GamepadButtons.East, 8);
        }

        _host.Loop.Step(30);
    }
}
