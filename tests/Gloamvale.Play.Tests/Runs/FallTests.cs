using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Dungeon;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>Whoever falls through a floor has left it like anybody else.</summary>
public sealed class FallTests
{
    private const int TimeAttack = 3;
    private const int DeepWell = 5;

    [Fact]
    public void AFallStopsTheFloorsClock()
    {
        using var host = Start(TimeAttack, floor: 1);
        host.StepUntil(() => host.System.ElapsedTime >= TimeSpan.FromSeconds(2));

        Fall(host.System);
        host.StepUntil(() => host.System.FloorNumber == 2);

        Assert.InRange(host.System.ToInterruptionData().LapRecordsSeconds![0], 2, 10);
    }

    [Fact]
    public void AFallBringsTheFloorsGift()
    {
        using var host = Start(DeepWell, floor: 6);
        Assert.NotNull(GetGift());

        Fall(host.System);
        host.StepUntil(() => host.System.FloorNumber == 7);

        Assert.Null(GetGift());

        GiftMaster? GetGift() => host.Game.DungeonModel.GetDungeonReward(1, DeepWell, 6);
    }

    [Fact]
    public void APitInTheFirstTurnIsExplainedBelowAndNothingElse()
    {
        using var folder = new DataFolder();
        using var host = new GameHost(folder.Path, Device.Keyboard);
        host.BeginRun();
        var read = new HashSet<string>();

        Fall(host.Run!);
        host.StepUntil(() =>
        {
            if (host.Scene.DialogManager.CurrentDialog is { IsLoaded: true, DataContext: DungeonTipsDialogModel tip })
            {
                read.Add(tip.Title);
            }

            host.CloseWindow();
            return host.Run is { FloorNumber: 2, GameState: GameState.WaitInput };
        });

        Assert.Equal(["Traps"], read);
    }

    /// <summary>At the Levee, all that was brought comes home.</summary>
    [Theory]
    [InlineData(Villager.Gloamwell, true)]
    [InlineData(Villager.Levee, false)]
    public void OnlyWhereADefeatCostsTheBagDoesTheTipSaySo(int dungeonId, bool expected)
    {
        using var folder = new DataFolder();
        using var host = new GameHost(folder.Path, Device.Keyboard);
        host.SkipBeginning();
        host.GoTo<DungeonPage>(PageGroupNames.DungeonKey, new DungeonGroupModel(host.Game, dungeonId, 1, 1, 1));
        host.AwaitTurn();
        var run = host.Run!;
        while (run.Player.ContinueCount < host.Game.Masters.GetDungeon(dungeonId)!.MaxContinueCount)
        {
            run.Player.IncreaseContinueCount();
        }

        run.Player.HpData.Value = new HpData(0, run.Player.MaxHp);
        run.ChangeGameState(GameState.PostTurnEnd);
        var isTold = false;
        host.StepUntil(() =>
        {
            isTold |= host.Scene.DialogManager.CurrentDialog is { DataContext: DungeonTipsDialogModel { Title: "The End of an Adventure" } };
            host.CloseWindow();
            return run.GameState == GameState.None;
        });

        Assert.Equal(expected, isTold);
    }

    private static RunHost Start(int dungeonId, int floor)
    {
        var host = new RunHost(new EmptyStorage());
        host.Start(dungeonId, seed: 1, floor);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        return host;
    }

    private static void Fall(MainSystem sys)
    {
        var pit = sys.Masters.Traps.First(static trap => trap.Skill?.Id == SkillType.MoveNextFloor);
        sys.AddFieldTrap(FieldTrapFactory.Create(pit, sys.Player.Loc));
        sys.ExecutePlayerFireTrapByFootCommand(sys.FindFieldTrapOrDie(sys.Player.Loc));
    }
}
