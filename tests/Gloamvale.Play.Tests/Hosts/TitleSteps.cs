using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Pages.Startup;
using Quarn;

namespace Gloamvale.Play.Tests;

/// <summary>What tests of the title and of errors do again and again.</summary>
internal static class TitleSteps
{
    private const int FirstDungeonId = 2;

    /// <summary>Makes the player somebody who has chosen a language and finished the tutorial.</summary>
    public static void SkipBeginning(this GameModel game)
    {
        LocalizationManager.Current!.IsLanguageSelected = true;
        var tutorial = new ActionRecordDungeon { MasterId = game.DungeonModel.FindTutorialDungeonMasterId()!.Value, AchievedCount = 1, Unlocked = true };
        game.Change(SyncDifference.Update(nameof(SyncRepository.DungeonRecords), tutorial));
        game.DungeonModel.SetOpeningRead();
    }

    extension(GameHost host)
    {
        public MainSystem? Run => host.Loop.World.Find<MainSystem>();

        public void PressStart()
        {
            host.AwaitPage<StartupTitlePage>();
            host.Hands.Use(TermDefinition.StartupTitlePage.Start, Key.X, GamepadButtons.South);
        }

        /// <summary>Clicks texts one after the other, each as soon as its window takes answers.</summary>
        public void Click(params string[] texts)
        {
            foreach (var text in texts)
            {
                host.Await(text);
                host.Player.Click(text);
                host.Loop.Step(20);
            }
        }

        /// <summary>Waits for a text that has tags in it.</summary>
        public void AwaitPart(string part)
        {
            host.StepUntil(() => host.Player.Texts.Any(text => text.Contains(part)));
            host.Loop.Step(20);
        }

        public void SkipBeginning()
        {
            host.AwaitPage<StartupTitlePage>();
            host.Game.SkipBeginning();
        }

        /// <summary>Sets out, and waits for the first turn.</summary>
        public void BeginRun()
        {
            host.SkipBeginning();
            host.GoTo<DungeonPage>(PageGroupNames.DungeonKey, new DungeonGroupModel(host.Game, FirstDungeonId, 1, 1, 1));
            host.AwaitTurn();
        }

        /// <summary>Presses on through whatever is told before the run takes input.</summary>
        public void AwaitTurn() => host.StepUntil(() =>
        {
            host.CloseWindow();
            return host.Run?.GameState == GameState.WaitInput && !host.Scene.DialogManager.IsShowing;
        });

        /// <summary>Confirms the window in front, if there is one.</summary>
        public void CloseWindow()
        {
            if (host.Scene.DialogManager.CurrentDialog is { IsLoaded: true })
            {
                host.Player.Press(Key.Enter);
            }
        }
    }
}
