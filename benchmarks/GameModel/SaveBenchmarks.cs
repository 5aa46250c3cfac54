using BenchmarkDotNet.Attributes;
using GeneratedCommon.Serialization.Binary;
using Pelvane.Gloamvale;
using PvCommon.Storage;

namespace Benchmarks.GameModel;

/// <summary>Every action of the player is saved on the main thread: well under 4 ms, for a player who owns everything.</summary>
[SimpleJob(launchCount: 1, warmupCount: 5, iterationCount: 50, invocationCount: 1)]
public class SaveBenchmarks
{
    private readonly string _folder = Directory.CreateTempSubdirectory("saves").FullName;
    private Pelvane.Gloamvale.GameModel _game = null!;

    [GlobalSetup]
    public void Setup()
    {
        var storage = new LocalFolderStorage(_folder);
        _game = new(storage, storage.OpenFolder("Cache"), MessagePackSerializerFactory.Instance, new());
        _game.Repository.Reset(OwnEverything());
    }

    [GlobalCleanup]
    public void Cleanup() => Directory.Delete(_folder, true);

    /// <summary>Players leave the disk time for the last save before the next one.</summary>
    [IterationSetup]
    public void Rest() => Thread.Sleep(30);

    [Benchmark]
    public void Save() => _game.SaveSyncResult();

    private static SyncResult OwnEverything()
    {
        var now = DateTimeOffset.Now;
        return new SyncResult
        {
            Gold = ItemModel.MaximumGoldValue,
            BaggageItems = Make(20, id => new Item(id, 100 + id, 99, new(5, new(AbilityType.OffenseUp, 10)), false)),
            StorehouseItems = Make(500, id => new Item(20 + id, 100 + id, 99, new(5, new(AbilityType.OffenseUp, 10)), false)),
            EquippedItemIds = Make(4, id => new Id(id)),
            UnlockedCharacterIds = Make(15, id => new Id(id)),
            DungeonRecords = Make(50, id => new ActionRecordDungeon(id, 200, true, 200, 50, 50, 500, 99, SealType.All)),
            ExpeditionRecords = Make(50, id => new ActionRecordExpedition(id, 200, true)),
            GalleryAchievements = Make<GalleryAchievement>(600, id => id % 2 == 0
                ? new GalleryAchievementEnemy(id, id, 9999, 99, true)
                : new GalleryAchievementItem(id, 1000 + id, true)),
            ReadDramas = Make(1000, id => ReadDramaModel.CreateReadDrama(DramaCategory.Help, id, id % 15)),
            ReadTips = Make(500, id => new ReadTips(id, 10, id)),
            PurchasedShopMasterIds = Make(300, id => new Id(id)),
            ShopLineupIds = Make(300, id => new Id(id)),
            DungeonLineupIds = Make(50, id => new Id(id)),
            OpenedDungeonRewardGiftIds = Make(300, id => new Id(1000 + id)),
            OpenedGalleryGiftIds = Make(300, id => new Id(2000 + id)),
            AcquiredItemIds = Make(200, id => new Id(3000 + id)),
            EquippedHeadgears = Make(15, id => new EquippedHeadgear(id, 3000 + id)),
            FavoriteMonsters = Make(50, id => new FavoriteMonster(id)),
            AdWatchedDateTimes = Make(5, id => new AdWatchedDateTime(now.AddHours(id))),
            CurrentExpedition = new(new(1, ExpeditionCharacterType.Npc2), 1, now),
            DataVersionInternal = 1,
        };
    }

    private static T[] Make<T>(int count, Func<int, T> make) => [.. Enumerable.Range(1, count).Select(make)];
}
