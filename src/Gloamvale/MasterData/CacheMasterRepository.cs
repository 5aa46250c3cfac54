using System.Collections;
using System.Reflection;
using GeneratedCommon;
using GeneratedCommon.Common;
using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Json;
using PvCommon.Inventories;
using PvCommon.Storage;
using SystemAsync;

namespace Pelvane.Gloamvale;

/// <summary>Keeps all tables in memory. The records know this repository, and the products who sells them.</summary>
public sealed class CacheMasterRepository : MasterRepository
{
    /// <summary>Builds a repository from arrays of records; the tables that aren't among them stay empty.</summary>
    public CacheMasterRepository(params IEnumerable<Array> tables)
    {
        var given = tables.ToDictionary(rows => rows.GetType().GetElementType()!);
        All = [.. RecordTypes.Select(type => Open(type, given.Remove(type, out var rows) ? rows : Array.CreateInstance(type, 0)))];
        if (given.Keys.FirstOrDefault() is { } unknown)
        {
            throw new ArgumentException($"There is no table of {unknown}.", nameof(tables));
        }

        // The rows are at hand, so there is nothing to wait for.
        LoadAllAsync(MasterVersion.Latest).GetAwaiter().GetResult();
    }

    /// <summary>Builds a repository from an array for every table, each under the name of its record type.</summary>
    public CacheMasterRepository(IReadOnlyDictionary<string, object?> data)
        : this(RecordTypes.Select(type => data.GetValueOrDefault(type.Name) is Array rows && rows.GetType().GetElementType() == type
            ? rows
            : throw new ArgumentException($"There is no array of {type.Name} under that name.", nameof(data))))
    {
    }

    /// <summary>Builds an empty repository, whose loads ask a server for the tables that the storage doesn't hold.</summary>
    /// <param name="api">Without it, only stored tables can be loaded.</param>
    /// <param name="storage">Keeps a copy of each table.</param>
    /// <param name="serialzier">The format of the copies.</param>
    /// <param name="getOption">Says how a version is asked for.</param>
    public CacheMasterRepository(IMasterApi? api, IStorage storage, ISerializerFactory serialzier, Func<string?, GetMastersOption> getOption)
    {
        var open = typeof(CacheMasterRepository).GetMethod(nameof(OpenServed), BindingFlags.Instance | BindingFlags.NonPublic)!;
        All = [.. RecordTypes.Select(type => (ICacheManager)open.MakeGenericMethod(type).Invoke(this, [api, storage, serialzier, getOption])!)];
    }

    /// <summary>Keeps the copies as JSON.</summary>
    public CacheMasterRepository(IMasterApi? api, IStorage storage, Func<string?, GetMastersOption> getOption)
        : this(api, storage, JsonSerializerFactory.Instance, getOption)
    {
    }

    /// <summary>All tables in the order in which they are loaded.</summary>
    public IReadOnlyList<ICacheManager> All { get; }

    /// <summary>Whether all that the last load was asked for is there.</summary>
    public bool IsLoadCompleted { get; private set; }

    /// <summary>Whether the bits choose the table at a place of <see cref="All"/>; without bits, every table is chosen.</summary>
    public static bool GetFlag(BitArray? bits, int index) => bits is null || (index < bits.Length && bits[index]);

    /// <summary>The version of the table at a place of <see cref="All"/>, or null where there is none.</summary>
    public static string? GetVersion(MasterVersion versions, int index) =>
        (uint)index < (uint)RecordTypes.Count ? versions.GetVersion(RecordTypes[index]) : null;

    /// <summary>Loads the chosen tables side by side.</summary>
    public Task LoadAllAsync(MasterVersion versions, CancellationToken ct = default, BitArray? usedFrom = null) =>
        CompleteAsync(Task.WhenAll(GetLoads(versions, usedFrom).Select(load => load(ct))));

    /// <summary>Loads the chosen tables, only so many at a time.</summary>
    public Task LoadAllAsync(MasterVersion versions, int concurrencyLimit, CancellationToken ct = default, BitArray? usedFrom = null) =>
        CompleteAsync(new TaskQueue(GetLoads(versions, usedFrom), concurrencyLimit).Run(ct));

    /// <summary>Deletes the stored copies of all tables.</summary>
    public void ClearStorage() => Clear(static table => table.ClearStorage());

    /// <summary>Empties all tables until they are loaded again.</summary>
    public void ClearMemory() => Clear(static table => table.ClearMemory());

    /// <summary>Tells a product which row sells it: a medal shop before the storehouse, and that before the tickets.</summary>
    /// <returns>False when nothing sells it.</returns>
    public bool SetInvertedMaster(ProductMaster product)
    {
        product.ShopMaster = Shops.OfType<ShopMasterMedal>().FirstOrDefault(shop => shop.ProductMasterId == product.Id);
        if (product.ShopMaster is not null)
        {
            return true;
        }

        foreach (var setting in GameSettings)
        {
            switch (setting)
            {
                case GameSettingMasterStorehouse storehouse when storehouse.ExtendStorehouseCapacityProductMasterIds?.Contains(product.Id) is true:
                    product.GameSettingMasterStorehouse = storehouse;
                    return true;
                case GameSettingMasterExpedition expedition:
                    product.ExpeditionTicketMaster = expedition.ExpeditionTicketMasters?.FirstOrDefault(ticket => ticket.ExpeditionTicketProductMasterId == product.Id);
                    if (product.ExpeditionTicketMaster is not null)
                    {
                        return true;
                    }

                    break;
            }
        }

        return false;
    }

    protected override object GetTable(int index) => All[index];

    private ICacheManager Open(Type recordType, Array rows)
    {
        DependentExtensions.SetRepository((object[])rows, this);
        return (ICacheManager)Activator.CreateInstance(typeof(CacheManager<>).MakeGenericType(recordType), [rows])!;
    }

    private CacheManager<T> OpenServed<T>(IMasterApi? api, IStorage storage, ISerializerFactory serializer, Func<string?, GetMastersOption> getOption)
        where T : class, IIdentifiable => new(
        async (version, ct) => (api is null ? null : await api.GetMastersAsync<T>(getOption(version), ct))
            ?? throw new InvalidDataException($"Neither the storage nor a server has the table of {typeof(T).Name}."),
        serializer,
        rows => DependentExtensions.SetRepository((object[])rows, this),
        storage,
        typeof(T).Name[..^"Master".Length]);

    private IEnumerable<AsyncAction> GetLoads(MasterVersion versions, BitArray? usedFrom) =>
        from table in All.Index()
        where GetFlag(usedFrom, table.Index)
        select new AsyncAction(ct => table.Item.Load(GetVersion(versions, table.Index), ct));

    private async Task CompleteAsync(Task loads)
    {
        await loads;
        IsLoadCompleted = true;
        foreach (var product in Products)
        {
            if (!SetInvertedMaster(product))
            {
                Log.Warning($"ProductMasterの逆引きができませんでした id={product.Id}: nothing sells this product, so nobody can buy it.");
            }
        }
    }

    private void Clear(Action<ICacheManager> clear)
    {
        foreach (var table in All)
        {
            clear(table);
        }

        IsLoadCompleted = false;
    }
}
