using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Tests.Dungeon;

public sealed class ReplayTests
{
    /// <summary>Stored replays outlive the program that wrote them.</summary>
    [Theory]
    [InlineData(PlayerActType.Attack, Dir.E, 0, 0, new[] { 515 })]
    [InlineData(PlayerActType.UseOwnItem, Dir.N, 12, 0, new[] { 5, 12 })]
    [InlineData(PlayerActType.ThrowOwnItem2, Dir.S, 7, 1, new[] { 1048, 7, 1 })]
    public void ActsAreStoredAsNumbers(PlayerActType type, Dir dir, int arg1, int arg2, int[] stored)
    {
        var record = new PlayerActRecord(type, dir, arg1, arg2);
        var history = new ReplayBuffer(new DungeonInterruptionData(), [record]).GetPlayerHistoryData();

        Assert.Equal(stored, history.ActHistoryData);
        Assert.Null(history.ItemSortedData);
        Assert.Equal([record], ReplayBuffer.ToPlayerActRecords(stored, null));
    }

    /// <summary>A replay begins at most two windows before its end, and at least one if the floor has lasted that long.</summary>
    [Fact]
    public void AReplayGoesBackOneToTwoWindows()
    {
        const int Window = 5;
        var manager = new ReplayManager();
        manager.Snapshot(new DungeonInterruptionData(), SnapshotType.FloorMoved, replayTurns: 3);
        for (var turn = 1; turn <= 40; turn++)
        {
            manager.AddPlayerActRecord(new PlayerActRecord(PlayerActType.UseOwnItem, Dir.S, turn));
            if (manager.IsRequireSnapshot())
            {
                manager.Snapshot(new DungeonInterruptionData { FloorTurnCount = turn }, SnapshotType.FloorEventOccured);
            }

            var replay = new ReplayBuffer(manager.CreateReplayData(DungeonResultType.GameOver));
            Assert.InRange(replay.Count, Math.Min(turn, Window), 2 * Window);
            Assert.Equal(turn - replay.Count, replay.DungeonInterruptionData.FloorTurnCount);
            Assert.Equal(turn, ReplayBuffer.ToPlayerActRecords(replay.GetPlayerHistoryData().ActHistoryData, null)[^1].Arg1);
        }
    }

    /// <summary>The turns that an older program has recorded aren't compared with those that were played after the update.</summary>
    [Fact]
    public void ARunThatAnOlderProgramBeganHasAWholeReplay()
    {
        var buffer = new ReplayBuffer(new DungeonReplayData(new(), new(19, [1], null, null)));
        buffer.AddTurnSum(7);

        Assert.True(new ReplayBuffer(buffer.ToDungeonReplayData()).CreateReplayRecords().EndsTurnWith(5));
    }
}
