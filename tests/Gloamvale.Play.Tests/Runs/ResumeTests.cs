using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;
using Quarn;

namespace Gloamvale.Play.Tests.Runs;

public sealed class ResumeTests : IDisposable
{
    private const int BomberId = 12;

    private readonly LocalFolderStorage _files = new(Directory.CreateTempSubdirectory().FullName);
    private bool _isDead;

    public void Dispose() => _files.Delete();

    [Theory]
    [InlineData(Key.Shift)]
    [InlineData(Key.B)]
    [InlineData(Key.M)]
    public void TheRunGoesOnWhereTheWindowWasClosed(Key heldOrOpened)
    {
        Outcome left;
        using (var host = new GameHost(_files.BasePath, Device.Keyboard))
        {
            host.BeginRun();
            for (var turn = 0; turn < 3; turn++)
            {
                host.Run!.ExecutePlayerSwing();
                host.AwaitTurn();
            }

            host.Player.Hold(heldOrOpened);
            host.StepUntil(() => host.Run!.GameState != GameState.WaitInput);
            left = Outcome.Of(host.Run!);
        }

        using var next = new GameHost(_files.BasePath, Device.Keyboard);
        next.PressStart();
        next.AwaitTurn();
        Assert.Equal((4, left), (left.Turn, Outcome.Of(next.Run!)));
    }

    [Fact]
    public void AKilledProgramCostsTwentyTurnsAtMost()
    {
        using (var host = Begin(dungeonId: 2))
        {
            while (host.System.FloorTurnCount < 59)
            {
                // A fight would be saved.
                Array.ForEach(host.System.ChooseEnemies(static _ => true), enemy => host.System.RemoveEnemy(enemy, DeathCauseType.System));
                host.System.ExecutePlayerSwing();
                host.StepUntil(() => host.System.GameState == GameState.WaitInput);
            }

            Kill(host);
        }

        using var next = new RunHost(_files);
        next.Continue();
        next.StepUntil(() => next.System.GameState == GameState.WaitInput);
        Assert.Equal(40, next.System.FloorTurnCount);
    }

    [Fact]
    public void TheWitchStillComesAfterTheProgramWasKilledAtHerEntrance()
    {
        using (var host = Begin(dungeonId: 5, floor: 12))
        {
            var sys = host.System;
            sys.Player.ForceApplyStatus(StatusType.Invincible, 99);
            host.StepUntil(() =>
            {
                if (sys.GameState == GameState.WaitInput)
                {
                    var boss = sys.GetEnemies().First(static enemy => enemy.IsBoss);
                    boss.UpdateLoc(sys.Player.Loc.Forward(Dir.N).Forward(Dir.N));
                    boss.HpData.Value = new HpData(1, boss.MaxHp);
                    sys.Player.UpdateDir(sys.Player.Toward(boss));
                    sys.ExecutePlayerAttack();
                }

                return sys.GameState == GameState.TurnStartEvent;
            });
            Kill(host);
        }

        using var next = new RunHost(_files);
        next.Continue();
        next.StepUntil(() => next.System.GameState == GameState.TurnStartEvent);
        next.StepUntil(() => next.System.GameState == GameState.WaitInput);
        Assert.Null(next.Interruptions.Read()!.TurnStartEvent);
    }

    /// <summary>An update has changed the plans of the floors, or something else fails.</summary>
    [Theory]
    [InlineData(-10, false)]
    [InlineData(20, false)]
    [InlineData(0, true)]
    public void WhatWasCarriedComesHomeFromARunThatCannotGoOn(int growth, bool isRecordBroken)
    {
        FloorSettingMaster[] floors;
        using (var host = Begin(dungeonId: 2, floor: 1, new Item(1, 100, 0, null, false), new Item(2, 400, 0, null, false)))
        {
            floors = [.. host.Game.Masters.FloorSettings];
            var data = host.System.ToInterruptionData();
            data.EnemyHouseRoomNo = 99;
            data.PlayerInterruptionData!.StatusData = isRecordBroken ? [] : data.PlayerInterruptionData.StatusData;
            host.Interruptions.Save(data, host.System.ReplayManager);
            Kill(host);
        }

        foreach (var floor in floors)
        {
            floor.FloorRowSize += growth;
            floor.FloorColSize += growth;
        }

        using var next = new RunHost(_files, floors);
        next.OpenPage();
        next.StepUntil(() => next.Run.IsCompleted);
        Assert.Equal((2, false), (next.Game.ItemModel.BaggageItems.Items.Count(), next.Interruptions.Exists()));
    }

    /// <summary>The count of defeats goes on over floors and breaks.</summary>
    [Fact]
    public void ThePromisedCrystalComesOnceInARun()
    {
        int promised;
        using (var host = new RunHost(_files))
        {
            promised = host.Game.Masters.DungeonSettingMaster.EnemyCrystalDropCountdownCounts![0];
            host.Start(dungeonId: 2, seed: 1);
            host.StepUntil(() => host.System.GameState == GameState.WaitInput);
            Assert.False(host.System.StepEnemyCrystalDropCountdown());
            host.System.Debug_MoveNextFloor();
            host.StepUntil(() => host.System is { FloorNumber: 2, GameState: GameState.WaitInput });
            Assert.False(host.System.StepEnemyCrystalDropCountdown());
            host.System.QuitDungeon(isSaveInterruptionData: true);
            host.StepUntil(() => host.Run.IsCompleted);
        }

        using var next = new RunHost(_files);
        next.Continue();
        next.StepUntil(() => next.System.GameState == GameState.WaitInput);

        Assert.Equal(promised - 2, Enumerable.Range(1, promised).First(_ => next.System.StepEnemyCrystalDropCountdown()));
    }

    /// <summary>The picture tells the player whether the next blow makes it explode.</summary>
    [Theory]
    [InlineData(100, StatusType.Sleep, 0, 0)]
    [InlineData(100, StatusType.None, 10, 30)]
    [InlineData(1, StatusType.None, 35, 55)]
    public void ABombersFuseHasBurntAsFarAsBefore(int percent, StatusType status, int firstFrame, int lastFrame)
    {
        using (var host = new RunHost(_files))
        {
            host.Start(dungeonId: 2, seed: 1);
            host.StepUntil(() => host.System.GameState == GameState.WaitInput);
            var sys = host.System;
            var loc = sys.FindRoom(sys.Player.Loc)!.RoomCellLocs.First(cell => sys.CanPlaceCharacter(cell, disallowWaterCell: true));
            var bomber = sys.CreateEnemyOrNull(BomberId, loc, Dir.S, isActImmediately: false)!;
            bomber.HpData.Value = new HpData(Math.Max(1, bomber.MaxHp * percent / 100), bomber.MaxHp);
            bomber.ForceApplyStatus(status, 100);
            sys.QuitDungeon(isSaveInterruptionData: true);
            host.StepUntil(() => host.Run.IsCompleted);
        }

        using var next = new RunHost(_files);
        next.Continue();
        next.StepUntil(() => next.System.GameState == GameState.WaitInput);
        next.Loop.Step(60);

        var fuse = next.Loop.World.Find<BomberHelper>()!.Object.GetComponent<KinemoraRoot>()!;
        Assert.InRange(fuse.CurrentFrame, firstFrame, lastFrame);
    }

    private RunHost Begin(int dungeonId, int floor = 1, params Item[] brought)
    {
        var host = new RunHost(new GuardedStorage(_files, _ => !_isDead));
        host.Game.ItemModel.ResetBaggageItem(brought);
        host.Start(dungeonId, seed: 1, floor, playerLevel: 50);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        return host;
    }

    private void Kill(RunHost host)
    {
        host.Game.GameStorage.CatchUp();
        _isDead = true;
    }
}
