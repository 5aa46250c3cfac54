using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;
using Quarn;

namespace Gloamvale.Play.Tests.Runs;

public sealed class ResumeTests : IDisposable
{
    private const int BomberId = 12;

    private readonly LocalFolderStorage _files = new(Directory.CreateTempSubdirectory().FullName);

    public void Dispose() => _files.Delete();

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
}
