using GeneratedCommon.Repository;
using GeneratedCommon.Serialization;
using GeneratedCommon.Serialization.Binary;
using PvCommon.Inventories;
using PvCommon.Tests.Records;

namespace PvCommon.Tests.Inventory;

public sealed class SyncDifferenceTests
{
    private readonly ItemHolder<int> _gold = new(100, synchronized: false);
    private readonly DictionaryInventory<Item> _baggage = new(synchronized: false);

    [Fact]
    public void OneListChangesGoldAndBaggageAndIsToldInItsOrder()
    {
        var told = new List<string>();
        _gold.Changed.Subscribe(_ => told.Add(Describe("gold")));
        _baggage.Changed.Subscribe(arg => told.Add(Describe($"{arg.Action} {arg.Item!.Id}")));

        // A sword is sold, and two loaves are bought.
        IInventoryItemChangedArg<Item>[] trade =
        [
            InventoryItemChangedArg.Remove(new Item { Id = 1 }),
            InventoryItemChangedArg.Add(new Item { Id = 2 }),
            InventoryItemChangedArg.Add(new Item { Id = 3 }),
        ];
        _baggage.Add(new Item { Id = 1 });
        told.Clear();
        Apply([new("Gold", InventoryItemChangedArg.Update(160)), new("BaggageItems", trade), new("Gold", null)]);

        Assert.Equal(
            ["gold: 160 gold, items 1", "Remove 1: 160 gold, items 2,3", "Add 2: 160 gold, items 2,3", "Add 3: 160 gold, items 2,3"],
            told);
    }

    [Fact]
    public void ASavedStateComesBackTheSame()
    {
        _baggage.Reset([new Item(1, 100, 2, new BonusAbility(3, null), true), new Item(9, 400, 0, null, false)]);
        var factory = MessagePackSerializerFactory.Instance;
        var saved = factory.SerializeToBytes(new SavedState(_gold.Item, [.. _baggage.Items]));

        var loaded = factory.Deserialize<SavedState>(saved)!;
        var gold = new ItemHolder<int>(synchronized: false);
        var baggage = new DictionaryInventory<Item>(synchronized: false);
        gold.Reset(loaded.Gold);
        baggage.Reset(loaded.BaggageItems);

        Assert.Equal(100, gold.Item);
        Assert.Equivalent(_baggage.Items, baggage.Items, strict: true);
    }

    private string Describe(string change) => $"{change}: {_gold.Item} gold, items {string.Join(",", _baggage.Items.Select(item => item.Id))}";

    private void Apply(SyncDifferenceItem[] differences)
    {
        foreach (var (name, difference) in differences)
        {
            var publications = name == "Gold" ? _gold.Change(difference) : _baggage.Change(difference);
            using var notification = new SyncNotification(name, publications);
        }
    }
}
