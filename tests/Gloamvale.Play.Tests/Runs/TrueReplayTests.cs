using GeneratedCommon;
using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests.Runs;

public sealed class TrueReplayTests
{
    private static readonly Dictionary<string, Action<Arena, HeadlessPlayer>> Plays = new()
    {
        ["walk past a door, and end with the key held"] = static (arena, player) =>
        {
            arena.Sys.SaveSnapshot();
            player.Hold(Key.Right);
            arena.Loop.StepUntil(() => arena.ToDrawing(arena.Player.Loc).Col >= 10 && arena.Sys.GameState == GameState.WaitInput);
        },
        ["dash while confused"] = static (arena, player) =>
        {
            arena.Player.ForceApplyStatus(StatusType.Confusion, 20);
            arena.Sys.SaveSnapshot();
            SwitchDashOn(arena, player);
            for (var i = 0; i < 3; i++)
            {
                player.Press(Key.Right, frames: 60);
            }

            arena.WaitForInput();
        },
        ["stumble into a mimic"] = static (arena, _) =>
        {
            foreach (var loc in arena.Player.Loc.Neighbors())
            {
                arena.AddMimic(loc);
            }

            arena.Player.ForceApplyStatus(StatusType.Confusion, 20);
            arena.Sys.SaveSnapshot();
            arena.Sys.ExecutePlayerMove(Dir.E, isAIDash: false, isStopDashAfterMove: false);
            arena.WaitForInput();
        },
        ["sort, then buy"] = static (arena, _) =>
        {
            arena.Player.AddItem(arena.CreateItem(ItemCategoryType.Wand));
            arena.Player.SortItems();
            arena.Sys.ObtainFromShop(new RewardItem(Arena.Potion, 0).With(arena.Sys.Masters));
            arena.Sys.ExecutePlayerSwing();
            arena.WaitForInput();
        },
    };

    public static TheoryData<string> PlayNames => [.. Plays.Keys];

    [Theory]
    [MemberData(nameof(PlayNames))]
    public void AReplayEndsAsTheRunDidThoughItsViewerDashes(string play)
    {
        using var arena = new Arena();
        arena.Prepare(new Loc(3, 4));

        // The arena sets the hit points past the rule by which they come back.
        arena.Player.HpData.Value = new HpData(50, 50);
        var player = new HeadlessPlayer(arena.Loop);
        Plays[play](arena, player);
        var played = Outcome.Of(arena.Sys);

        arena.WatchReplay(() => SwitchDashOn(arena, player));

        Assert.Equal(played, Outcome.Of(arena.Sys));
    }

    [Fact]
    public void TheHeroTurnsInAReplayBeforeHeLaysSomethingDown()
    {
        using var arena = new Arena();
        arena.Prepare(new Loc(3, 4));
        arena.Sys.SaveSnapshot();
        arena.Player.PlayWalk(Dir.N);
        arena.Sys.ExecutePlayerPutItem(arena.Player.Items.First());
        arena.WaitForInput();

        arena.WatchReplay(static () => { });

        Assert.Equal(Dir.N, arena.Player.Dir);
    }

    [Fact]
    public void AReplayThatEndsOnHiddenStairsShowsNoVictory()
    {
        Assert.Equal(CountFrames(isOnStairs: false), CountFrames(isOnStairs: true));

        static int CountFrames(bool isOnStairs)
        {
            using var host = new RunHost(new EmptyStorage());
            host.Start(dungeonId: 5, seed: 2, floor: host.Game.Masters.GetDungeon(5)!.FloorCount);
            host.StepUntil(() => host.System.GameState == GameState.WaitInput);
            Assert.False(host.System.Floor.IsStairsVisible);
            host.System.Player.UpdateLoc(isOnStairs ? host.System.Floor.StairsLoc : host.System.Player.Loc);
            var replay = new ReplayManager(1, new ReplayBuffer(host.System.ToInterruptionData()), null, null, isRestoreFromInterruption: false);
            host.System.QuitDungeon(isSaveInterruptionData: false);
            host.Replay(replay);
            host.StepUntil(() => host.System.GameState == GameState.ReplayWaiting);
            var frames = 0;
            host.StepUntil(() => ++frames > 0 && host.Run.IsCompleted);
            return frames;
        }
    }

    [Fact]
    public void AReplayEndsOnTheLastStairsThoughTheHeroFellAsleepThere()
    {
        using var host = new RunHost(new EmptyStorage());
        var sys = host.System;
        host.Start(dungeonId: 3, seed: 1, floor: 5);
        host.StepUntil(() => sys.GameState == GameState.WaitInput);
        var sleep = sys.Masters.Traps.First(static trap => trap.Skill?.Id == SkillType.DeepSleep);
        sleep.FireProbability = 100;
        host.StepOntoLastStairs(() => sys.AddFieldTrap(FieldTrapFactory.Create(sleep, sys.Floor.StairsLoc)));
        host.StepUntil(() => host.Run.IsCompleted);
        Assert.True(sys.Player.IsStatus(StatusType.DeepSleep));
        var played = Outcome.Of(sys);

        host.Replay(host.Results.CreateReplayManager(1));
        host.StepUntil(() => host.Run.IsCompleted);

        Assert.Equal(played, Outcome.Of(sys));
    }

    /// <summary>A newer version of the game may have changed what the potion does that the hero drank, or the trap that missed him.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AReplayDoesNotLeaveAFloorOnWhichTheRunWentOn(bool isTrap)
    {
        using var arena = new Arena();
        arena.Prepare(new Loc(3, 4));
        var pit = arena.Sys.Masters.Traps.First(static trap => trap.Skill?.Id == SkillType.MoveNextFloor);
        pit.FireProbability = 0;
        arena.Sys.AddFieldTrap(FieldTrapFactory.Create(pit, arena.Player.Loc.Forward(Dir.E)));
        var potion = arena.CreateItem(ItemCategoryType.Potion);
        arena.Player.AddItem(potion);
        arena.Sys.SaveSnapshot();
        arena.Sys.ExecutePlayerUseItem(potion, targetItemInReplay: null);
        arena.WaitForInput();
        arena.Sys.ExecutePlayerMove(Dir.E, isAIDash: false, isStopDashAfterMove: false);
        arena.WaitForInput();

        pit.FireProbability = isTrap ? 100 : 0;
        potion.Master.Skill = isTrap ? potion.Master.Skill : new Skill(SkillType.EscapeDungeon, [0]);
        arena.WatchReplay(static () => { });

        Assert.Equal(TermDefinition.DungeonPage.ReplayMismatch, Assert.IsType<CommonDialogModel>(AnsweringDialog.LastModel).Description);
        Assert.Equal(1, arena.Sys.FloorNumber);
    }

    private static void SwitchDashOn(Arena arena, HeadlessPlayer player)
    {
        if (!arena.Sys.KeyPad.IsDashMode)
        {
            player.Click(((RectTransform)arena.Loop.World.Find("Turn")!.Transform).WorldBounds.Center);
            arena.Sys.KeyPad.IsAIDashMode = false;
        }
    }
}
