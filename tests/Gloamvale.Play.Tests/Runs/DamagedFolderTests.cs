using InGame;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Gloamvale.Play.Tests.Runs;

/// <summary>
/// The player has brought one run home and left a second one, each worth 500 gold. Then something happens to a file. He plays
/// the run to its end and starts the game once more, with a disk that works.
/// </summary>
public sealed class DamagedFolderTests : IDisposable
{
    private const int DungeonId = 2;
    private const int HomeScrollId = 601;
    private const string Suspended = "Game/interruptiondata.dat";
    private const string Result = "Game/resulting_data.dat";
    private const string Replay = "Game/*-replaydata.dat";
    private const string BothRuns = "1000 gold, 2 runs, 2 items";
    private const string FirstRun = "500 gold, 1 runs, 0 items";

    private static readonly string[] FileNames =
    [
        "SyncResult/SyncResult.dat1", "SyncResult/SyncResult.dat1.bak", "Option/config.dat", "Gdpr/gdpr.dat",
        Suspended, "Game/replay-interruptiondata.dat", Result, "Game/ranking.dat", Replay,
    ];

    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    public enum Damage
    {
        Cut,
        Emptied,
        Deleted,
        Folder,
    }

    public enum Disk
    {
        Working,
        ReadOnly,
        Full,
    }

    public static IEnumerable<object[]> Cases =>
        from file in FileNames
        from damage in Enum.GetValues<Damage>()
        from disk in Enum.GetValues<Disk>()
        where disk == Disk.Working || damage == Damage.Cut
        select new object[] { file, damage, disk };

    private LocalFolderStorage Files => new(_folder);

    [Theory]
    [MemberData(nameof(Cases))]
    public void OnlyTheDamagedFileIsLost(string file, Damage damage, Disk disk)
    {
        Prepare(isResultWaiting: file == Result);
        var firstReplay = Directory.GetFiles(_folder, Replay).Single();
        var remains = Spoil(Directory.GetFiles(_folder, file).Single(), damage);

        var failedSaves = Play(new GuardedStorage(Files, change => disk switch
        {
            Disk.ReadOnly => throw new UnauthorizedAccessException(),
            Disk.Full when change.NeedsRoom => throw new IOException("No space left on device"),
            _ => true,
        }));
        Assert.Equal(disk != Disk.Working, failedSaves > 0);
        Play(Files);

        Assert.Equal(file is Suspended or Result ? FirstRun : BothRuns, DescribeHome());
        Assert.True(file == Replay || File.Exists(firstReplay));

        // Settings and the backup are simply written anew.
        if (remains is not null && (damage == Damage.Folder || file.StartsWith("Game", StringComparison.Ordinal) || file.EndsWith(".dat1", StringComparison.Ordinal)))
        {
            Assert.Contains(remains, Directory.GetFiles(_folder, "*", SearchOption.AllDirectories).Where(path => path.Contains(".damaged")).Select(File.ReadAllBytes));
        }
    }

    [Fact]
    public void WhatWaitedForTheDiskIsWrittenWhenItWorksAgain()
    {
        Prepare(isResultWaiting: false);
        var isFull = true;
        using (var host = new RunHost(new GuardedStorage(Files, change => isFull && change.NeedsRoom ? throw new IOException("No space left on device") : true)))
        {
            FinishWhatWaits(host);
            Assert.Single(host.FailedSaves);
            isFull = false;
            host.Game.GameStorage.Finish();
        }

        Play(Files);
        Assert.Equal(BothRuns, DescribeHome());
    }

    [Fact]
    public void ARunWhoseResultWaitsIsNotPlayedAgain()
    {
        Prepare(isResultWaiting: false);
        var suspended = Files.ReadBytes(Suspended)!;
        EndSuspendedRun();
        Files.Write(Suspended, suspended);

        Play(Files);
        Play(Files);

        Assert.Equal(BothRuns, DescribeHome());
    }

    [Theory]
    [InlineData("dungeon", "1000 gold, 1 runs, 2 items", 1)]
    [InlineData("hero", "1000 gold, 1 runs, 2 items", 1)]
    [InlineData("item", "1000 gold, 2 runs, 1 items", 0)]
    [InlineData("format", FirstRun, 1)]
    public void OfAResultFromOtherTablesComesHomeWhatIsKnown(string unknown, string home, int filesSetAside)
    {
        Prepare(isResultWaiting: true);
        using (var host = new RunHost(Files))
        {
            var data = host.Game.DungeonModel.DungeonResultStorage.Read()!;
            var format = host.Game.GameStorage.Format;
            data.DungeonId += unknown == "dungeon" ? 999 : 0;
            data.PlayerCharacterMasterId += unknown == "hero" ? 999 : 0;
            data.PlayerInterruptionData.Items[0].Item.ItemMasterId += unknown == "item" ? 99_000 : 0;
            Files.Write(Result, format.Seal<DungeonResultData>(format.Pack(unknown == "format" ? "what only the future can read" : data)));
        }

        Play(Files);

        Assert.Equal((home, filesSetAside), (DescribeHome(), Directory.GetFiles(_folder, Result + "*").Length));
    }

    [Fact]
    public void ABrokenRunWithAnEmptyBagLeavesNothingBehind()
    {
        using var host = new RunHost(Files);
        host.Start(DungeonId, seed: 1);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        host.System.QuitDungeon(isSaveInterruptionData: true);
        var data = host.Interruptions.Read()!;
        data.DungeonId = 999;
        host.Game.DungeonModel.DungeonInterruptionStorage.Save(data);

        FinishWhatWaits(host);

        Assert.Empty(Directory.GetFiles(_folder, "Game/*interruptiondata*"));
    }

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>Gives what is left of the file, if anything.</summary>
    private static byte[]? Spoil(string path, Damage damage)
    {
        var whole = File.ReadAllBytes(path);
        File.Delete(path);
        var (place, remains) = damage switch
        {
            Damage.Cut => (path, whole[..(whole.Length / 2)]),
            Damage.Emptied => (path, []),
            Damage.Folder => (Path.Combine(Directory.CreateDirectory(path).FullName, "letter"), "Keep me"u8.ToArray()),
            _ => (path, null),
        };
        if (remains is not null)
        {
            File.WriteAllBytes(place, remains);
        }

        return remains;
    }

    /// <summary>Does what the title page and the player do. Gives how often the game has said that it can't save.</summary>
    private static int Play(IStorage files)
    {
        using var host = new RunHost(files);
        var game = host.Game;
        game.OptionModel.SaveClientConfig();
        if (!game.OptionModel.GetGdprAgreed())
        {
            game.OptionModel.SetGdprAgreed();
        }

        FinishWhatWaits(host);
        game.BackupModel.GetBackup();
        game.SaveSyncResult();
        game.GameStorage.CatchUp();
        return host.FailedSaves.Count;
    }

    private static void FinishWhatWaits(RunHost host)
    {
        if (!host.Results.Exists() && !host.Interruptions.Exists())
        {
            return;
        }

        var system = host.OpenPage();
        host.StepUntil(() => host.Run.IsCompleted || system.GameState == GameState.WaitInput);
        if (!host.Run.IsCompleted)
        {
            GoHome(host, system);
        }
    }

    private static void GoHome(RunHost host, MainSystem system)
    {
        system.ExecutePlayerUseItem(system.Player.Items.Single(static item => item.MasterId == HomeScrollId), null);
        host.StepUntil(() => host.Run.IsCompleted);
    }

    private void Prepare(bool isResultWaiting)
    {
        LeaveNewRun(brought: [HomeScrollId]);
        EndSuspendedRun(daysAgo: 1);
        Play(Files);
        LeaveNewRun(brought: [100, 400, HomeScrollId]);
        if (isResultWaiting)
        {
            EndSuspendedRun();
        }
    }

    private void LeaveNewRun(int[] brought)
    {
        using var host = new RunHost(Files);
        host.Game.ItemModel.ResetBaggageItem(brought.Select(static (id, i) => new Item(i + 1, id, 0, null, false)));
        host.Start(DungeonId, seed: 1);
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        host.System.Player.Gold.Value = 500;
        host.System.QuitDungeon(isSaveInterruptionData: true);
        host.Game.SaveSyncResult();
    }

    /// <param name="daysAgo">Runs that end in the same second would share a replay file.</param>
    private void EndSuspendedRun(int daysAgo = 0)
    {
        using var host = new RunHost(Files);
        host.Continue();
        host.StepUntil(() => host.System.GameState == GameState.WaitInput);
        GoHome(host, host.System);
        host.Results.ResultData!.Date -= TimeSpan.FromDays(daysAgo);
        host.Results.Save(host.Results.ResultData);
    }

    private string DescribeHome()
    {
        using var host = new RunHost(Files);
        var items = host.Game.ItemModel;
        Assert.False(host.Results.Exists() || host.Interruptions.Exists());
        return $"{items.Gold.Item} gold, {host.Game.DungeonModel.GetTotalPlayCount(DungeonId)} runs, {items.BaggageItems.Items.Count()} items";
    }
}
