using GeneratedCommon.Serialization.Binary;
using PvCommon.Inventories;
using PvCommon.Storage;
using PvCommon.Tests.Records;

namespace PvCommon.Tests.Storage;

/// <summary>The loader gives one item, whose value is the version that was asked for.</summary>
public sealed class CacheManagerTests : IDisposable
{
    private readonly LocalFolderStorage _storage = new(Directory.CreateTempSubdirectory("cache").FullName);
    private readonly List<string?> _asked = [];

    public void Dispose() => _storage.Delete();

    [Fact]
    public void DataAtHandAreLoadedAtOnce()
    {
        var table = new CacheManager<Item>([new() { Id = 5, Value = 1 }, new() { Id = 5, Value = 2 }]);
        Assert.Null(table.GetItem(5));

        Assert.True(table.Load("").IsCompletedSuccessfully);
        Assert.Equal(1, table.GetItem(5)?.Value);
        Assert.Null(table.GetItem(new Identity(5L)));

        table.ClearMemory();
        Assert.Null(table.GetItem(5));
    }

    [Fact]
    public async Task OnlyANewVersionIsLoadedAgain()
    {
        var table = Open(Load);
        await Task.WhenAll(table.Load("1"), table.Load("1"));
        var restarted = Open(Load);
        await restarted.Load("1");
        Assert.Equal(1, restarted.GetItem(7)?.Value);
        Assert.Equal(["1"], _asked);

        await restarted.Load("2");
        restarted.ClearStorage();
        Assert.Equal(2, restarted.GetItem(7)?.Value);
        await Open(Load).Load("2");
        await restarted.Load(null);
        Assert.Equal(["1", "2", "2", null], _asked);
    }

    [Fact]
    public async Task AnotherVersionTakesThePlaceOfARunningLoad()
    {
        var slow = new TaskCompletionSource();
        var table = Open(async (version, ct) =>
        {
            await (version == "1" ? slow.Task : Task.CompletedTask);
            return await Load(version, ct);
        });

        var replaced = table.Load("1");
        await table.Load("2");
        slow.SetResult();
        var error = await Assert.ThrowsAsync<AggregateException>(() => replaced);

        Assert.StartsWith("Load has Exception version:1 localPath:items", error.Message, StringComparison.Ordinal);
        Assert.Equal(2, table.GetItem(7)?.Value);
        var restarted = Open(Load);
        await restarted.Load("2");
        Assert.Equal(2, restarted.GetItem(7)?.Value);
        Assert.Equal(["2", "1"], _asked);
    }

    [Fact]
    public async Task AFailedLoadKeepsWhatWasThereAndIsTriedAgain()
    {
        var isOffline = false;
        var table = Open((version, ct) => isOffline ? throw new IOException("offline") : Load(version, ct));
        await table.Load("1");

        isOffline = true;
        await Assert.ThrowsAsync<AggregateException>(() => table.Load("2"));
        Assert.Equal(1, table.GetItem(7)?.Value);
        await Open(Load).Load("1");
        Assert.Equal(["1"], _asked);

        isOffline = false;
        await table.Load("2");
        Assert.Equal(2, table.GetItem(7)?.Value);
    }

    [Fact]
    public async Task ADamagedCopyIsLoadedAgain()
    {
        var value = new SingleCacheManager<Item>(async (version, ct) => (await Load(version, ct))[0], MessagePackSerializerFactory.Instance, null, _storage, "item");
        _storage.Write("item", [0xC1]);
        _storage.Write("item.version", "1");

        await value.Load("1");

        Assert.Equal(1, value.Item?.Value);
        Assert.NotEqual([0xC1], _storage.ReadBytes("item"));
    }

    [Fact]
    public async Task AnUnreadableVersionIsAnotherVersion()
    {
        await Open(Load).Load("1");
        using var occupied = _storage.OpenWrite("items.version");

        await Open(Load).Load("1");

        Assert.Equal(["1", "1"], _asked);
    }

    [Fact]
    public async Task ACopyThatCannotBeWrittenDoesNotFailTheLoad()
    {
        await Open(Load).Load("1");
        _storage.OpenFolder("items.unfinished");

        var table = Open(Load);
        await table.Load("2");

        Assert.Equal(2, table.GetItem(7)?.Value);
        Assert.NotEqual("2", _storage.ReadString("items.version"));
    }

    private CacheManager<Item> Open(SystemAsync.AsyncFunc<string?, Item[]> loader) =>
        new(loader, MessagePackSerializerFactory.Instance, null, _storage, "items");

    private Task<Item[]> Load(string? version, CancellationToken ct)
    {
        _asked.Add(version);
        return Task.FromResult<Item[]>([new() { Id = 7, Value = int.Parse(version ?? "0") }]);
    }
}
