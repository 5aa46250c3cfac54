using System.Diagnostics.CodeAnalysis;
using GeneratedCommon.Serialization;
using PvCommon.Inventories;
using SystemAsync;

namespace PvCommon.Storage;

/// <summary>A table of records. Of records with the same key, lookups find the first.</summary>
public sealed class CacheManager<T> : CacheManagerBase<T[]>, IInventory<T>
    where T : IIdentifiable
{
    private readonly string? _localPath;
    private Dictionary<Identity, T> _table = [];

    /// <summary>Takes data that are at hand: they are loaded when <see cref="ICacheManager.Load"/> returns.</summary>
    public CacheManager(T[] data)
        : base(data)
    {
    }

    /// <summary>Asks the loader only for what the storage doesn't hold.</summary>
    public CacheManager(
        AsyncFunc<string?, T[]> loader, ISerializerFactory serializer, Action<T[]>? onDeserialize, IStorage storage, string localPath)
        : base(loader, serializer, onDeserialize, storage, localPath) => _localPath = localPath;

    /// <summary>The records in the order in which they were loaded; none before that.</summary>
    public IReadOnlyList<T> Items { get; private set; } = [];

    IEnumerable<T> IInventory<T>.Items => Items;

    public T? GetItem(int id) => GetItem(new Identity(id));

    public T? GetItem(Identity id) => _table.GetValueOrDefault(id);

    public bool TryGetItem(Identity id, [MaybeNullWhen(false)] out T item) => _table.TryGetValue(id, out item);

    public override async Task Load(string? version, CancellationToken ct = default)
    {
        try
        {
            await base.Load(version, ct);
        }
        catch (Exception exception)
        {
            throw new AggregateException($"Load has Exception version:{version} localPath:{_localPath}", exception);
        }
    }

    protected override void Keep(T[] data)
    {
        var table = new Dictionary<Identity, T>(data.Length);
        foreach (var item in data)
        {
            table.TryAdd(item.Id, item);
        }

        (_table, Items) = (table, data);
    }

    protected override void Forget() => (_table, Items) = ([], []);
}
