/*
 * Plays through what can happen between the title and the first page after it: choosing a
 * language, the tutorial, and going on with, deleting or losing a suspended run. Each test has its
 * own folder, and hosts opened one after another on it act as successive starts of the program.
 * Suspend leaves a saved run behind for the tests that need one. The loop moves only while a test
 * steps or awaits, so a check sees the state at that moment.
 */
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.Pages.Startup;
using Quarn;

namespace Gloamvale.Play.Tests.App;

public sealed class TitleTests : IDisposable
{
    private const string SuspendedRun = "Game/interruptiondata.dat";

    private readonly DataFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Fact]
    public void TheFirstStartLeadsThroughLanguageOpeningAndTutorialAndTheSecondStraightHome()
    {
        // The block closes the first host before the second one opens the same folder.
        using (var host = new GameHost(_folder.Path, Device.Keyboard, seed: 7))
        {
            host.PressStart();
            host.Hands.Choose("English");
            var modes = new List<(DungeonGroupModel.ExecMode, int?)>();
            // The condition also does the playing: at each check it notes the mode, closes a
            // window and takes one bot turn, until the home page is there.
            host.StepUntil(() =>
            {
                if (host.Scene.GroupNavigator.CurrentPage is DungeonPage { DataContext: DungeonPageModel { GroupModel: var model } })
                {
                    modes.Add((model.Mode, model.Seed));
                }

                host.CloseWindow();
                if (host.Run is { } run)
                {
                    new Bot(run, 1).Act();
                }

                return host.Scene.GroupNavigator.CurrentPage is HomePage;
            });

            // The mode was noted at many steps, and Distinct leaves them in order of first
            // appearance: the opening, then the dungeon, both with the seed given to the host.
            Assert.Equal([(DungeonGroupModel.ExecMode.Opening, 7), (DungeonGroupModel.ExecMode.Dungeon, 7)], modes.Distinct());
            Assert.True(host.Game.DungeonModel is { IsTutorialCleared: true, IsOpeningRead: true });
        }

        using var second = new GameHost(_folder.Path, Device.Gamepad);
        // No language is chosen this time, so a second question would keep the home page from
        // appearing.
        second.PressStart();
        second.AwaitPage<HomePage>();
    }

    /// <summary>
    /// The start label depends on the locale until a choice is made. With zh_TW it is first はじめる,
    /// and after choosing 繁體中文 it is 開始.
    /// </summary>
    [Theory]
    [InlineData("C", "Start", "繁體中文", LanguageCode.Zht)]
    [InlineData("de_DE", "はじめる", "English", LanguageCode.En)]
    [InlineData("zh_TW", "はじめる", "繁體中文", LanguageCode.Zht)]
    public void TheLanguageIsAskedForBeforeAnythingElse(string locale, string start, string choice, LanguageCode code)
    {
        using var host = new GameHost(_folder.Path, Device.Gamepad, locale: locale);
        host.Await(start);
        host.PressStart();
        host.Await(choice);

        // Without an answer the game doesn't begin in a language that the player may not read.
        host.Player.Press(Key.Escape);
        host.Loop.Step(60);
        // Escape must have led back to the title, where starting asks for the language once more.
        host.PressStart();
        host.Hands.Choose(choice);

        host.AwaitPage<DungeonPage>();
        Assert.Equal(code, host.Game.OptionModel.LanguageCode);
        // Checks the terms themselves, as the stored code alone wouldn't show that the texts were
        // switched.
        Assert.Equal(code == LanguageCode.En ? "Start" : "開始", TermDefinition.StartupTitlePage.Start);
    }

    [Theory]
    [InlineData(Key.Enter)]
    [InlineData(Key.X)]
    public void OnePressAcceptsTheLanguageThatIsOffered(Key key)
    {
        using var host = new GameHost(_folder.Path, Device.Keyboard);
        host.PressStart();
        host.Await("English");

        // A single key, with no selection before it, has to take the language already marked.
        host.Player.Press(key);

        host.AwaitPage<DungeonPage>();
        Assert.Equal(LanguageCode.En, host.Game.OptionModel.LanguageCode);
    }

    [Fact]
    public void AnotherLanguageInTheOptionsGivesANewTitleAndTheSameOneNothing()
    {
        using var host = new GameHost(_folder.Path);
        host.SkipBeginning();
        // Confirming the current language must leave the page as it is, so its label is still on
        // the screen afterwards.
        host.Click("Options", "(English)", "OK");
        Assert.Contains("(English)", host.Player.Texts);

        host.Click("(English)", "日本語", "OK");

        // The Japanese start label shows that the title was built anew, and the options are gone
        // with the old page.
        host.Await("はじめる");
        Assert.DoesNotContain("Options", host.Player.Texts);
    }

    [Fact]
    public void ASuspendedRunGoesOnOnlyWhenThePlayerSaysSo()
    {
        var place = Suspend();
        using var host = new GameHost(_folder.Path, seed: 2);
        host.PressStart();
        // Declining must keep both the title and the saved run, or the second start would have
        // nothing to ask about.
        host.Click(TermDefinition.Common.Cancel);
        host.PressStart();
        host.Click(TermDefinition.Common.Ok);

        host.AwaitTurn();
        // The place matches the one noted before quitting, so this is the old run and not a new
        // one.
        Assert.Equal(place, host.Run!.Player.Loc);
    }

    [Fact]
    public void ASuspendedRunIsDeletedOnlyOnPurpose()
    {
        Suspend();
        using var host = new GameHost(_folder.Path);
        host.AwaitPage<StartupTitlePage>();
        // Opens the question, which X then leaves without deleting.
        host.Click("Delete Adventure");
        host.Player.Press(Key.X);
        host.Loop.Step(30);
        Assert.True(host.Game.DungeonModel.DungeonInterruptionStorage.Exists());

        // The first click is on the title's button, the second on the answer of the same name, and
        // the last closes the message that follows.
        host.Click("Delete Adventure", "Delete Adventure", TermDefinition.Common.Close);

        Assert.DoesNotContain("Delete Adventure", host.Player.Texts);
        host.PressStart();
        // With the run gone, starting leads home without a question.
        host.AwaitPage<HomePage>();
    }

    [Fact]
    public void ADamagedRunIsSetAsideAndThePlayerGoesHome()
    {
        Suspend();
        // The pattern also takes in files whose names go on after .dat, so that no intact copy
        // beside the run can step in for it.
        foreach (var file in Directory.GetFiles(_folder["Game"], "interruptiondata.dat*"))
        {
            File.WriteAllText(file, "damaged");
        }

        using var host = new GameHost(_folder.Path) { ExpectsErrors = true };
        host.PressStart();
        host.Await(TermDefinition.StartupTitlePage.SaveDataWasDiscarded);
        host.Click(TermDefinition.Common.Close);

        host.AwaitPage<HomePage>();
        // Takes the errors that the host was told to expect, and makes sure that the damage was
        // reported at all.
        Assert.NotEmpty(host.TakeErrors());
        Assert.False(File.Exists(_folder[SuspendedRun]));
        // Set aside means moved, not deleted: the damaged content must still be found under some
        // other name.
        Assert.Contains(Directory.GetFiles(_folder["Game"]), static file => File.ReadAllText(file) == "damaged");
    }

    [Fact]
    public void WhoeverGetsHisThingsBackFromABrokenRunIsToldSo()
    {
        Suspend();
        using var host = new GameHost(_folder.Path);
        host.AwaitPage<StartupTitlePage>();
        var runs = host.Game.DungeonModel.DungeonInterruptionStorage;
        var run = runs.Read()!;
        // The file stays readable but lacks the random state needed to go on, which is a different
        // case from damaged content. It has to be saved before the start is pressed.
        run.GameLogicRandomState = null;
        runs.Save(run);

        host.PressStart();

        host.Await(TermDefinition.StartupTitlePage.VersionOfDungeonInterruptionDataIsDifferent);
        // The unusable run is removed, so the next start won't tell of it again.
        Assert.False(runs.Exists());
    }

    /// <summary>
    /// Begins a run, quits it with its state saved and returns where the player stood. Waiting for
    /// the title lets the quitting finish, and the host is disposed on return, so the caller can
    /// open the folder with its own.
    /// </summary>
    private InGame.Loc Suspend()
    {
        using var host = new GameHost(_folder.Path);
        host.BeginRun();
        var place = host.Run!.Player.Loc;
        host.Run!.QuitDungeon(isSaveInterruptionData: true);
        host.AwaitPage<StartupTitlePage>();
        return place;
    }
}
