/*
 * Picks the next gesture of a simulated player from what the program shows. IsWild tells whether
 * that gesture should be random; otherwise Choose answers a scene, takes up the errand, or reacts
 * to the open window or page. An errand is an array of steps that yield null while they can't be
 * taken, so after a detour FollowErrand finds its place again from the screen alone. Errand,
 * patience and burst are fields that last from call to call. The choices here draw from one
 * Random, so changing the order of draws changes what a seed plays.
 */
using Gloamvale.Play.Tests.Runs;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.Pages.Startup;
using PvCommon.UI.Controls;
using Quarn;
using DialogBase = TaskNavigation.Navigatables.Dialogs.DialogBase;
using Step = System.Func<Gloamvale.Play.Tests.App.Monkeys.Gesture?>;
using Terms = Pelvane.Gloamvale.TermDefinition;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>
/// The monkey's sense, during one start of the program. It sets itself errands, and finds its way back to them from wherever
/// its random gestures have led.
/// </summary>
internal sealed class Wits(GameHost host, Random random, Action<DungeonMaster> prepare)
{
    /// <summary>After so many gestures an errand is dropped.</summary>
    private const int Patience = 60;

    /// <summary>The bots don't play by keys, so the menu is opened in between to see that keys still work.</summary>
    private const int TurnsPerMenu = 150;

    /// <summary>
    /// Beyond this many turns on one floor Play takes the run for stuck.
    /// </summary>
    private const int MostFloorTurns = 1200;
    private const int MostPuzzleTurns = 120;

    private readonly Paws _paws = new(host, random);

    /// <summary>The steps of the errand. The furthest one that can be taken is taken, and the last one ends it.</summary>
    private Step[] _errand = [];

    /// <summary>
    /// Tossed once per instance: about half of them make for the stairs in Play as soon as these
    /// are visible.
    /// </summary>
    private readonly bool _isInHurry = random.Next(2) == 0;
    private int _patience;
    /// <summary>
    /// Drawn against 300 in IsWild, so 10 starts a burst in one of 30 checks, and 30 in one of 10.
    /// </summary>
    private int _randomPercent = 10;
    private int _rampage;
    /// <summary>
    /// Play counts it up, and Choose sets it back to 0 once a window is open.
    /// </summary>
    private int _turnsWithoutWindow;

    private DialogBase? Window => host.Scene.DialogManager.CurrentDialog;

    private bool IsInScene => host.Scene.GetDataBagValue<DramaManager>()!.IsPlaying;

    /// <summary>The run, if it waits for the player.</summary>
    public MainSystem? WaitingRun => !host.Scene.DialogManager.IsShowing && !IsInScene && host.Run is { GameState: GameState.WaitInput } run ? run : null;

    /// <summary>Whether the next gesture is a random one. Those tend to come in bursts.</summary>
    public bool IsWild()
    {
        // No draw is made while a burst lasts.
        if (_rampage == 0 && random.Next(300) < _randomPercent)
        {
            // Gives 1 to 5 gestures, as the upper bound is excluded.
            _rampage = random.Next(1, 6);
        }

        // The present call uses up one gesture: a burst of 2 answers true twice and then leaves 0.
        var isWild = _rampage > 0;
        _rampage -= isWild ? 1 : 0;
        return isWild;
    }

    /// <summary>Null when there is only waiting to do.</summary>
    public Gesture? Choose()
    {
        // A scene comes before windows and errands, and costs the errand no patience.
        if (IsInScene)
        {
            return _paws.Press(Key.Enter);
        }

        _turnsWithoutWindow = Window is null ? _turnsWithoutWindow : 0;
        // A window that is still loading or already closed is waited out. Leaving before
        // FollowErrand spares the errand's patience.
        if (Window is { IsLoaded: false } or { IsClosed: true })
        {
            return null;
        }

        // The errand goes first, because Answer would otherwise dispose of the very windows that
        // its steps need. An open window comes before the page beneath it.
        return FollowErrand() ?? (Window, host.Scene.GroupNavigator.CurrentPage) switch
        {
            ({ } window, _) => Answer(window),
            (_, StartupTitlePage) => LeaveTitle(),
            (_, HomePage) => host.IsVillageFree && _errand is [] ? LeaveVillage() : null,
            (_, DungeonPage) => WaitingRun is { } run ? Play(run) : Fidget(),
            _ => _paws.Press(Key.C),
        };
    }

    /// <summary>
    /// With an enemy next to the player there is no way down, so that Play leaves the turn to the
    /// careful bot.
    /// </summary>
    private static Dir? FindWayDown(MainSystem run) => run.Floor.IsStairsVisible && !run.Player.Loc.Neighbors().Any(run.ExistsEnemy)
        ? new Bot(run, seed: 0).FindWay(loc => loc == run.Floor.StairsLoc)
        : null;

    /// <summary>
    /// Tries the steps from last to first. If a random gesture has closed the window that a later
    /// step needs, that step yields null and an earlier one opens the way again.
    /// </summary>
    private Gesture? FollowErrand()
    {
        // Begin sets 60 and looks at once, so the 60th look counts down to 0 and drops the errand.
        _errand = --_patience > 0 ? _errand : [];
        for (var i = _errand.Length - 1; i >= 0; i--)
        {
            if (_errand[i]() is { } gesture)
            {
                // Any step but the last leaves the errand whole, since a step may be needed
                // repeatedly, as when scrolling to a dungeon.
                _errand = i == _errand.Length - 1 ? [] : _errand;
                return gesture;
            }
        }

        return null;
    }

    private Gesture? Begin(params Step[] errand)
    {
        (_errand, _patience) = (errand, Patience);
        return FollowErrand();
    }

    /// <summary>
    /// Sets a burst of 0 to most - 1 gestures for the coming calls of IsWild. Without an opening
    /// the present choice is to wait.
    /// </summary>
    private Gesture? Rampage(int most, Gesture? opening = null)
    {
        _rampage = random.Next(most);
        return opening;
    }

    private Step Click(string label) => () => _paws.Click(label);

    private Step In<TWindow>(Step step) => () => Window is TWindow ? step() : null;

    private Step InRun(Key key) => () => WaitingRun is null ? null : _paws.Press(key);

    private Step Agree(params string[] questions) => () => IsAsked(questions) ? _paws.Press(Key.Enter) : null;

    /// <summary>
    /// Texts are compared whole, so the line ends of a question are brought to \n first.
    /// </summary>
    private bool IsAsked(params string[] questions) =>
        Window is CommonDialog && host.Player.Texts.Intersect(questions.Select(static question => question.ReplaceLineEndings("\n"))).Any();

    /// <summary>
    /// The order of the arms matters. Giving up is refused here, and GiveUp gets through because
    /// its Agree steps are tried before this method. The red answer has one chance in 8, ahead of
    /// the general arm for common dialogs.
    /// </summary>
    private Gesture? Answer(DialogBase window) => window switch
    {
        CommonDialog when IsAsked(Terms.DungeonPage.ConfirmGiveUp, Terms.DungeonPage.ConfirmGiveUpBossRush) => _paws.Press(Key.C),
        CommonDialog { CanCloseExternally: false } when random.Next(8) == 0 => _paws.Click(static answer => answer.Object.GetComponent<Panel>()?.Color == Palette.Red),
        CommonDialog or LanguageSelectionDialog => _paws.Press(random.Next(8) > 0 ? Key.Enter : Key.C),
        AdventureResultDetailDialog => _paws.Press(random.Pick([Key.V, Key.C, Key.C])),
        DungeonItemRetrievalDialog => _paws.Click(random.Pick([Terms.DungeonItemRetrievalDialog.BringHome, Terms.DungeonItemRetrievalDialog.Leave])),
        _ => _paws.Press(Key.C),
    };

    /// <summary>
    /// Of 10 draws, 0 runs wild, 1 to 3 try the cloud and the other 6 start the game. While an
    /// errand is under way it waits.
    /// </summary>
    private Gesture? LeaveTitle() => _errand is not [] ? null : random.Next(10) switch
    {
        0 => Rampage(40),
        < 4 => Begin(
            Click(Terms.TitleSettingDialog.CloudMenuTitle),
            Click(random.Pick([Terms.TitleSettingDialog.SaveToCloud, Terms.TitleSettingDialog.RestoreFromCloud])),
            () => Window is CommonDialog or CloudSaveAndRestoreDialog ? _paws.Press(Key.X) : null),
        _ => _paws.Click(Terms.StartupTitlePage.Start),
    };

    private Gesture? LeaveVillage()
    {
        // Holds until the village is next left; 2 is listed twice, so calm stretches come up half
        // the time.
        _randomPercent = random.Pick([2, 2, 10, 30]);
        return random.Next(10) switch
        {
            < 4 => Rampage(250),
            4 => Rampage(250, opening: _paws.Click(Terms.HomePage.Baggages)),
            5 => Begin(
                Click(Terms.MemoriesDialog.Title),
                Click(Terms.AdventureResultSelectionDialog.History),
                In<AdventureResultSelectionDialog>(() => _paws.Click(static _ => true)),
                Click(Terms.AdventureResultDetailDialog.Replay)),
            _ => SetOut(),
        };
    }

    /// <summary>
    /// The gesture that Begin returns is dropped so that prepare comes first; the errand stays and
    /// goes on at the next choice.
    /// </summary>
    private Gesture SetOut()
    {
        var dungeons = host.Game.DungeonModel;
        var dungeon = random.Pick([.. dungeons.DungeonItems.Where(static dungeon => dungeon.IsUnlocked)]);
        // Asks for no floor past the first unsolved one: with 3 of 10 completed, a pick of 7
        // becomes 4 and a pick of 2 stays 2.
        var riddle = Math.Min(dungeons.GetCompletedFloorNumber(dungeon.Id) + 1, random.Pick([random.Next(dungeon.FloorCount) + 1, dungeon.FloorCount]));
        Begin(
            Click(Terms.HomePage.Dungeon),
            In<DungeonSelectionDialog>(() => _paws.Click(dungeon.DungeonName) ?? _paws.Scroll()),
            In<DungeonDetailDialog>(() => _paws.Press(Key.X)),
            In<DungeonConfirmationDialog>(() => _paws.Press(Key.B)),
            In<DungeonCheckpointDialog>(() => _paws.Press(random.Pick([Key.X, Key.B]))),
            In<PuzzleFloorSelectionDialog>(
                () => _paws.Click(string.Format(Terms.PuzzleFloorSelectionContent.FloorNumberFormat, riddle)) ?? _paws.Scroll()),
            () => host.Run is null ? null : _paws.Choose());
        return new Gesture($"prepare for dungeon {dungeon.Id}", () => prepare(dungeon));
    }

    /// <summary>Presses something while a turn, a replay or a scene plays.</summary>
    private Gesture? Fidget() => host.Run is { IsReplaying: true } && random.Next(3) == 0 ? _paws.Choose() : null;

    private Gesture? Play(MainSystem run)
    {
        // The count stays above the limit until Choose sees a window, so M is pressed again if the
        // menu hasn't opened.
        if (++_turnsWithoutWindow > TurnsPerMenu)
        {
            return _paws.Press(Key.M);
        }

        var isStuck = run.FloorTurnCount > (run.IsPuzzleDungeon ? MostPuzzleTurns : MostFloorTurns);
        var seed = random.Next(1000);

        // Giants go all the way.
        var mayQuit = run.Player.MaxHp < Outfitter.GiantHp / 2;
        // An arm whose condition fails passes the roll on: a stuck run gets 0 and gives up, but in
        // the tutorial it falls to the next arm and is interrupted. Rolls below 1000 that no
        // earlier arm takes are playful, about a quarter of the turns.
        return (isStuck ? 0 : random.Next(4000)) switch
        {
            0 when !run.IsTutorialDungeon && (isStuck || mayQuit) => GiveUp(),
            < 4 => Begin(InRun(Key.M), Click(Terms.DungeonMenuDialog.Interupt), Agree(Terms.DungeonPage.ConfirmInterruption)),
            < 10 when run.CanCaptureEnemyDungeon => BuyMeat(),
            < 13 when mayQuit && run.Player.FindItem(SkillType.EscapeDungeon) is { } scroll => new Gesture("go home", () => run.ExecutePlayerUseItem(scroll, null)),
            < 1000 => new Gesture("a playful turn", new Bot(run, seed).Act),
            _ when _isInHurry && run.Player.Satiety > 30 && FindWayDown(run) is { } dir => new Gesture("a step to the stairs", () => run.ExecutePlayerMove(dir, false, false)),
            _ => new Gesture("a careful turn", new CarefulBot(run, seed).Act),
        };
    }

    private Gesture? GiveUp() => Begin(
        InRun(Key.M),
        Click(Terms.DungeonMenuDialog.GiveUp),
        Agree(Terms.DungeonPage.ConfirmGiveUp, Terms.DungeonPage.ConfirmGiveUpBossRush),
        Agree(Terms.DungeonPage.ConfirmGiveUpAgain, Terms.DungeonPage.ConfirmGiveUpPuzzle));

    /// <summary>
    /// Whatever can be clicked in the shop will do, and the Enter that confirms it ends the errand.
    /// </summary>
    private Gesture? BuyMeat() => Begin(
        InRun(Key.B),
        Click(Terms.DungeonShopDialog.Title),
        In<DungeonShopDialog>(() => _paws.Click(static _ => true)),
        In<CommonDialog>(() => _paws.Press(Key.Enter)));
}
