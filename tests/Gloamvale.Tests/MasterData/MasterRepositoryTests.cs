using System.Collections;
using GeneratedCommon.Serialization.Binary;
using Pelvane.Gloamvale;
using PvCommon.Inventories;
using PvCommon.Loader;
using Quarn;

namespace Gloamvale.Tests.MasterData;

public class MasterRepositoryTests
{
    // A frame loop of an earlier test would let whoever awaits wait for its next frame.
    public MasterRepositoryTests() => SynchronizationContext.SetSynchronizationContext(null);

    [Fact]
    public void RowsAreFoundByTheirKey()
    {
        var masters = new CacheMasterRepository(
            new[] { new ItemMaster { Id = 7, Name = "first" }, new ItemMaster { Id = 7, Name = "second" } },
            new[] { new LanguageMaster(LanguageCode.Ja, "日本語"), new LanguageMaster(LanguageCode.En, "English") },
            new[] { new TermDefinitionMaster("Common.Close", "Close", null) });

        Assert.Equal("first", masters.GetItem(7)?.Name);
        Assert.Equal(2, masters.Items.Count());
        Assert.Null(masters.GetItem(null) ?? masters.GetItem(8));
        Assert.Equal("English", masters.GetLanguage(LanguageCode.En)?.Name);
        Assert.Null(masters.Language.GetItem(new Identity(2)));
        Assert.Null(masters.GetTermDefinition("common.close"));
        Assert.Empty(masters.Enemys);
        Assert.Contains("0 (Dungeon)", Assert.Throws<InvalidOperationException>(() => masters.DungeonSettingMaster).Message);
    }

    [Fact]
    public void LookupsAllocateNothing()
    {
        var masters = new CacheMasterRepository([new[] { new ItemMaster { Id = 7 } }]);
        masters.GetItem(7);

        var before = GC.GetAllocatedBytesForCurrentThread();
        masters.GetItem(7);
        masters.GetItem(8);

        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
    }

    [Fact]
    public void AProductKnowsWhoSellsItEvenAfterOneThatNobodySells()
    {
        var warnings = new List<string>();
        void Listen(LogEntry entry) => warnings.Add(entry.Text);
        Log.Received += Listen;

        CacheMasterRepository masters;
        try
        {
            masters = new(
                Enumerable.Range(1, 4).Select(id => new ProductMaster { Id = id }).ToArray(),
                new ShopMaster[] { new ShopMasterGold { Id = 1 }, new ShopMasterMedal { Id = 2, ProductMasterId = 2 } },
                new GameSettingMaster[]
                {
                    new GameSettingMasterStorehouse { Id = 2, ExtendStorehouseCapacityProductMasterIds = [2, 3] },
                    new GameSettingMasterExpedition { Id = 4, ExpeditionTicketMasters = [new(9, 1, null), new(4, 5, null)] },
                });
        }
        finally
        {
            Log.Received -= Listen;
        }

        Assert.Contains("id=1", Assert.Single(warnings, text => text.Contains("ProductMaster")));
        Assert.Equal(2, masters.GetProduct(2)!.ShopMaster!.Id);
        Assert.Null(masters.GetProduct(2)!.GameSettingMasterStorehouse);
        Assert.Same(masters.StorehouseSettingMaster, masters.GetProduct(3)!.GameSettingMasterStorehouse);
        Assert.Equal(5, masters.GetProduct(4)!.ExpeditionTicketMaster!.Value);
    }

    [Fact]
    public async Task ForgottenTablesComeBackWhenTheyAreChosen()
    {
        var masters = new CacheMasterRepository(new[] { new ItemMaster { Id = 7 } }, new[] { new TrapMaster { Id = 8 } });
        Assert.True(masters.IsLoadCompleted);

        masters.ClearMemory();
        Assert.False(masters.IsLoadCompleted);
        Assert.Null(masters.GetItem(7));

        var items = new BitArray(masters.All.Select(table => table == masters.Item).ToArray());
        await masters.LoadAllAsync(MasterVersion.Latest, usedFrom: items);
        Assert.True(masters.IsLoadCompleted);
        Assert.NotNull(masters.GetItem(7));
        Assert.Null(masters.GetTrap(8));
    }

    [Fact]
    public void EachTableHasItsOwnVersion()
    {
        var names = MasterRepository.RecordTypes.Select(type => type.Name[..^"Master".Length]).ToList();
        var versions = new MasterVersion();
        names.ForEach(name => typeof(MasterVersion).GetProperty(name)!.SetValue(versions, name));

        Assert.Equal([.. names, null], Enumerable.Range(0, names.Count + 1).Select(i => CacheMasterRepository.GetVersion(versions, i)));
    }

    [Fact]
    public async Task AllTablesLoadAndTheirRecordsFindEachOther()
    {
        var tables = TableProvider.EmptyTables();
        tables[typeof(ItemMaster)] = new[] { new ItemMaster { Id = 300, Name = "Arrow" } };
        tables[typeof(ShopMaster)] = new ShopMaster[]
        {
            new ShopMasterGold { Id = 1, Item = new(300, 12) },
            new ShopMasterReserved(),
            new ShopMasterMedal { Id = 3, Item = new(999, 0) },
        };
        tables[typeof(GameSettingMaster)] = new GameSettingMaster[]
        {
            new GameSettingMasterDungeonShop { Id = 11, DungeonShopMasters = [new(1, 1, new(300, 5), [new DungeonShopPriceReserved(), new DungeonShopPriceFree()], null)] },
        };

        var masters = await MasterRepository.LoadAsync(new TableProvider(tables), MessagePackSerializerFactory.Instance);

        Assert.Equal([1, 3], masters.Shops.Select(shop => shop.Id));
        Assert.Equal(["Arrow", null], masters.Shops.SelectMany(shop => shop.GetRewardItems()).Select(item => item.ItemMaster?.Name));
        var goods = Assert.Single(masters.DungeonShopSettingMaster.DungeonShopMasters!);
        Assert.Equal("Arrow", goods.Item.ItemMaster?.Name);
        Assert.IsType<DungeonShopPriceFree>(Assert.Single(goods.Prices));
    }

    [Fact]
    public async Task AMissingTableIsNamed()
    {
        var tables = TableProvider.EmptyTables();
        tables.Remove(typeof(TrapMaster));

        var error = await Assert.ThrowsAsync<ResourceLoaderException>(() => MasterRepository.LoadAsync(new TableProvider(tables), MessagePackSerializerFactory.Instance));

        Assert.Contains("TrapMaster.TrapMaster", error.Message);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(0xc0)]
    public async Task ATableWhoseRowCountIsDamagedIsRefused(byte count)
    {
        var tables = TableProvider.EmptyTables();
        tables[typeof(ItemMaster)] = new[] { new ItemMaster { Id = 1 }, new ItemMaster { Id = 2 } };
        var provider = new TableProvider(tables);
        provider.Data["ItemMaster.ItemMaster"][0] = count;

        var error = await Assert.ThrowsAsync<ResourceLoaderException>(() => MasterRepository.LoadAsync(provider, MessagePackSerializerFactory.Instance));

        Assert.StartsWith("The table ItemMaster.ItemMaster is damaged", error.Message, StringComparison.Ordinal);
    }
}
