using System.Collections;
using GeneratedCommon;
using PvCommon.Storage;
using Quarn;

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
    public async Task LoadAllAsync(MasterVersion versions, CancellationToken ct = default, BitArray? usedFrom = null)
    {
        await Task.WhenAll(
            from table in All.Index()
            where GetFlag(usedFrom, table.Index)
            select table.Item.Load(GetVersion(versions, table.Index), ct));
        IsLoadCompleted = true;
        foreach (var product in Products)
        {
            if (!SetInvertedMaster(product))
            {
                Log.Warning($"ProductMasterの逆引きができませんでした id={product.Id}: nothing sells this product, so nobody can buy it.");
            }
        }
    }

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

    private void Clear(Action<ICacheManager> clear)
    {
        foreach (var table in All)
        {
            clear(table);
        }

        IsLoadCompleted = false;
    }
}
