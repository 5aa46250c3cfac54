using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Tests.Game;

public sealed class BackupTests : IDisposable
{
    private const string Run = "20260102030405";

    private readonly TestGame _old = CreateGame();
    private readonly TestGame _new = CreateGame();

    public BackupTests()
    {
        _old.Model.ItemModel.AddGold(70);
        _old.Model.DungeonModel.AddAdventureResult(DungeonResultType.GameOver, Result(new(2026, 1, 2, 3, 4, 5, TimeSpan.Zero)));
        _old.Model.DungeonModel.AddAdventureResult(DungeonResultType.GameOver, Result(new(2026, 1, 3, 0, 0, 0, TimeSpan.Zero)));
        _old.Model.DungeonModel.DungeonReplayStorage.Save(Run, new(new() { FloorNumber = 3 }, new(19, [1, 2], null, null)));
        _old.Restart();
    }

    public void Dispose()
    {
        _old.Dispose();
        _new.Dispose();
    }

    [Fact]
    public void ABlockCarriesTheWholeProgress()
    {
        var block = _old.Model.BackupModel.Serialize(_old.Model.BackupModel.GetBackup());
        _new.Model.BackupModel.ResetFromBackup(_new.Model.BackupModel.Deserialize(block)!);

        Assert.Equal(_old.State, _new.State);
        _new.Restart();
        Assert.Equal(_old.State, _new.State);
        Assert.Equal(2, _new.Model.DungeonModel.RankingStorage.GetRanking(1).Count());
        Assert.Equal(3, _new.Model.DungeonModel.DungeonReplayStorage.Read(Run)?.InterruptionData.FloorNumber);

        block[40] ^= 1;
        Assert.Throws<FormatException>(() => _new.Model.BackupModel.Deserialize(block));
        Assert.Throws<FormatException>(() => _new.Model.BackupModel.Deserialize([]));
    }

    [Fact]
    public void ABackupWithoutProgressReplacesNothing()
    {
        var before = _old.State;

        Assert.Throws<InvalidDataException>(() => _old.Model.BackupModel.ResetFromBackup(new() { Ranking = new([]) }));

        _old.Restart();
        Assert.Equal(before, _old.State);
        Assert.Equal(2, _old.Model.DungeonModel.RankingStorage.GetRanking(1).Count());
    }

    public static TheoryData<RankingItem[]> DamagedRankings => new(null!, [null!], [new(1, null!)], [new(1, [null!])], [new(1, [new() { DungeonMasterId = 1 }])]);

    [Theory]
    [MemberData(nameof(DamagedRankings))]
    public void HolesInABackupsRankingStopNoLaterRun(RankingItem[] items)
    {
        _new.Model.BackupModel.ResetFromBackup(new() { SyncResult = new(), Ranking = new(items) });
        _new.Restart();

        _new.Model.DungeonModel.AddAdventureResult(DungeonResultType.GameOver, Result(new(2026, 1, 4, 0, 0, 0, TimeSpan.Zero)));

        Assert.Single(_new.Model.DungeonModel.RankingStorage.GetRanking(1));
        Assert.NotNull(_new.Model.BackupModel.GetBackup().Ranking);
    }

    [Theory]
    [InlineData("Game/ranking.dat")]
    [InlineData("SyncResult/SyncResult.dat1")]
    public void ARestoreThatFailsDoesNotHappenLater(string file)
    {
        var before = _old.State;
        _old.Model.Storage.OpenFolder(file + ".unfinished");

        Assert.Throws<AggregateException>(() => _old.Model.BackupModel.ResetFromBackup(_new.Model.BackupModel.GetBackup()));

        _old.Model.Storage.Delete(file + ".unfinished");
        _old.Restart();
        Assert.Equal(before, _old.State);
        Assert.Equal(2, _old.Model.DungeonModel.RankingStorage.GetRanking(1).Count());
    }

    [Fact]
    public void DamagedFilesStopNeitherABackupNorARestore()
    {
        _old.Model.GameStorage.Files.Write(Run + "-replaydata.dat", "damaged");
        _new.Model.GameStorage.Files.Write("ranking.dat", "damaged");

        _new.Model.BackupModel.ResetFromBackup(_old.Model.BackupModel.GetBackup());

        Assert.Equal(_old.State, _new.State);
        Assert.Equal(2, _new.Model.DungeonModel.RankingStorage.GetRanking(1).Count());
    }

    [Fact]
    public void NoReplayIsWrittenWhereABackupLikes()
    {
        var replay = new DungeonReplayData(new(), new(19, [], null, null));
        _new.Model.BackupModel.ResetFromBackup(new(new(), null, [new("../Option/config", replay), new("２０２６０１０２０３０４０５", replay), new(null, replay), new(Run, replay)], null));

        Assert.Equal([Run + "-replaydata.dat", "ranking.dat"], _new.Model.GameStorage.Files.GetFiles().Select(Path.GetFileName).Order());
        Assert.Empty(_new.Model.Storage.OpenFolder("Option").GetFiles());
    }

    private static TestGame CreateGame() => new(
        new DungeonMaster[] { new() { Id = 1, DungeonName = "Well" } },
        new CharacterMaster[] { new() { Id = 0, Name = "Hero" } },
        new GameSettingMaster[] { new GameSettingMasterDungeon { Id = 0, ScoreRankingMaxCount = 9, HistoryMaxCount = 9 } });

    private static AdventureResult Result(DateTimeOffset date) => new() { DungeonMasterId = 1, ResultContent = "", Date = date };
}
