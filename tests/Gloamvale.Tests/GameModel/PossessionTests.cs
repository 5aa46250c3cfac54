/*
 * Checks what happens to items, gold, medals and tickets when the player moves, sells, buys,
 * equips or receives something. The constructor lays out the same possessions for each test: 250
 * gold, 5 medals, items 1 and 2 in the storehouse, and 3 and 4 in the bag with sword 4 equipped.
 * The actions in OneSave feed two theories, one on saving and one on pressing twice. The other
 * tests call the models directly and compare ids, values and balances, so their numbers depend on
 * that layout and on the tables in _game.
 */
using Pelvane.Gloamvale;

namespace Gloamvale.Tests.Game;

public sealed class PossessionTests : IDisposable
{
    private const int Sword = 100;
    private const int Shield = 200;
    private const int Arrow = 300;
    private const int Bread = 400;
    private const int Gold = 800;
    private const int Ticket = 1100;
    private const int Hat = 1200;
    private const int Medal = 1400;

    /// <summary>
    /// The limits are small so that a few steps reach them: 3 places in the bag, 10 in the
    /// storehouse with 5 more to buy, and 20 medals. Product 2 has a price, but neither the shop
    /// nor the storehouse setting refers to it.
    /// </summary>
    private readonly TestGame _game = new(
        new ItemMaster[]
        {
            new() { Id = Sword, Name = "Sword", Type = ItemCategoryType.Weapon, BaseSellingPrice = 50, CorrectionSellingPrice = 10 },
            new() { Id = Shield, Name = "Shield", Type = ItemCategoryType.Shield },
            new() { Id = Arrow, Name = "Arrow", Type = ItemCategoryType.Arrow },
            new() { Id = Arrow + 1, Name = "Stone", Type = ItemCategoryType.Arrow },
            new() { Id = Bread, Name = "Bread", Type = ItemCategoryType.Food, BaseSellingPrice = 5 },
            new() { Id = Gold, Name = "Gold", Type = ItemCategoryType.Gold },
            new() { Id = Ticket, Name = "Ticket", Type = ItemCategoryType.ExpeditionTicket },
            new() { Id = Hat, Name = "Hat", Type = ItemCategoryType.Headgear },
            new() { Id = Medal, Name = "Medal", Type = ItemCategoryType.Medal },
        },
        new CharacterMaster[] { new() { Id = 1, Name = "Wren", ItemMaxCount = 3, HeadgearItemIds = [Hat] } },
        new GalleryMaster[] { new GalleryMasterEquipment { Id = 1, ItemMasterIds = [Sword] }, new GalleryMasterItem { Id = 2, ItemMasterIds = [Bread] } },
        new GiftMaster[] { new() { Id = 1, Name = "Gift", Items = [new(Hat, 0), new(Sword, 1), new(Gold, 30)] } },
        new ShopMaster[]
        {
            new ShopMasterGold { Id = 1, SellingType = SellingType.JustOnce, Item = new(Sword, 3), SellingPrice = 100 },
            new ShopMasterMedal { Id = 2, Item = new(Hat, 0), ProductMasterId = 3 },
        },
        new ProductMaster[]
        {
            new() { Id = 1, Name = "Storehouse", Price = new PriceGold(100) },
            new() { Id = 2, Name = "Nothing", Price = new PriceGold(100) },
            new() { Id = 3, Name = "Hat", Price = new PriceMedal(5) },
        },
        new GameSettingMaster[]
        {
            new GameSettingMasterDungeon { Id = 0, BreadMasterId = Bread },
            new GameSettingMasterStorehouse { Id = 2, DefaultStorehouseCapacity = 10, ExtendStorehouseCapacity = 5, ExtendStorehouseCapacityProductMasterIds = [1] },
            new GameSettingMasterExpedition { Id = 4 },
            new GameSettingMasterGallerySetting { Id = 8, FavoriteMaxCount = 5 },
            new GameSettingMasterShop { Id = 9, TimeZones = [new(6, 18), new(18, 6)], MedalAcquisitionUpperLimit = 5, TotalMedalUpperLimit = 20 },
        });

    public PossessionTests()
    {
        Items.AddGold(250);
        Items.AddMedal(5);
        // The ids run from 1 to 4 across both places, so the next new item gets 5. Several tests
        // count on that.
        Items.ResetStorehouseItem([new(1, Bread, 0, null, false), new(2, Sword, 2, null, false)]);
        Items.ResetBaggageItem([new(3, Shield, 0, null, false), new(4, Sword, 0, null, false)]);
        Items.Equip(Items.BaggageItems.Items.Last());

        // A date that was never set comes back from a file as another one.
        _game.Restart();
    }

    /// <summary>What a player does with one press of a button.</summary>
    public static TheoryData<string> Actions => [.. OneSave.Keys];

    /// <summary>
    /// The keys become the test cases through Actions, and the second theory picks some of them by
    /// name, so a renamed key must be renamed there too. An action returns whether the model
    /// accepted it. The ids in it are those laid out by the constructor: 2 lies in the storehouse
    /// and 4 in the bag, for example, so selling both touches two lists and the gold.
    /// </summary>
    private static Dictionary<string, Func<GameModel, bool>> OneSave { get; } = new()
    {
        ["move to the bag"] = game => game.ItemModel.MoveToBaggage(1, [2]),
        ["move to the storehouse"] = game => game.ItemModel.MoveToStorehouse([3, 4]),
        ["sell from both"] = game => Do(() => game.ItemModel.SellItem([2, 4])),
        ["take free bread"] = game => game.ItemModel.AddBread(1),
        ["come home"] = game => Do(() => game.ItemModel.MovePlayerBaggageFromDungeonToHome([1], [new(1, Sword, 0, null, false)])),
        ["receive rewards"] = game => Do(() => game.ItemModel.AddStorehouseItems([new(Sword, 0), new(Gold, 5), new(Ticket, 2), new(Medal, 1)])),
        ["open a gift"] = game => Do(() => game.GalleryModel.OpenGalleryReward(1)),
        ["buy an item"] = game => game.ShopModel.BuyItem((ShopMasterGold)game.Masters.GetShop(1)!),
        ["buy with gold"] = game => game.ProductModel.PurchaseWithGold(game.Masters.GetProduct(1)!),
        ["buy with medals"] = game => game.ProductModel.PurchaseWithMedal(game.Masters.GetProduct(3)!),
        ["take a medal"] = game => game.ShopModel.WatchedAd(0),
    };

    private ItemModel Items => _game.Model.ItemModel;

    public void Dispose() => _game.Dispose();

    [Theory]
    [MemberData(nameof(Actions))]
    public void OneActionIsOneSave(string action)
    {
        // The state is taken before the action because the backup lies one save behind. Had the
        // action saved twice, the backup would hold a state from its middle and the last
        // comparison would fail.
        var before = _game.State;

        Assert.True(OneSave[action](_game.Model));

        var after = _game.State;
        Assert.NotEqual(before, after);
        // A plain restart reads the newest save, which proves that the action was stored in full
        // and not just held in memory.
        _game.Restart();
        Assert.Equal(after, _game.State);
        _game.RestartFromBackup();
        Assert.Equal(before, _game.State);
    }

    [Theory]
    [InlineData("take free bread")]
    [InlineData("buy an item")]
    [InlineData("buy with gold")]
    [InlineData("buy with medals")]
    [InlineData("take a medal")]
    public void ASecondPressNeitherTakesNorGives(string action)
    {
        // More medals and an empty bag remove the simple reasons for a refusal. With 10 medals the
        // hat at 5 could be paid twice, and a second bread would find room in the bag, so the
        // refusal must come from the rule of the action itself.
        Items.AddMedal(5);
        Items.ResetBaggageItem([]);
        Assert.True(OneSave[action](_game.Model));
        var once = _game.State;

        Assert.False(OneSave[action](_game.Model));
        // A refused press must leave the state untouched, so that nothing is paid before the
        // refusal.
        Assert.Equal(once, _game.State);
    }

    [Fact]
    public void RewardsGoWhereTheyBelong()
    {
        Items.AddStorehouseItems([new(Sword, 1), new(Gold, 70), new(Bread, 0), new(Ticket, 2), new(Gold, 30), new(Medal, 99)]);

        // Both amounts of gold are added, 250 + 70 + 30 = 350. The medals stop at the upper limit
        // of 20, although 5 + 99 would be 104.
        Assert.Equal((350, 2, 20), (Items.Gold.Item, _game.Model.ExpeditionModel.FreeExpeditionTicket, Items.Medal.Item));
        // Gold, tickets and medals take up no place and no id, so sword and bread get 5 and 6,
        // counted on from the highest id in the bag.
        Assert.Equal([(1, Bread), (2, Sword), (5, Sword), (6, Bread)], Items.StorehouseItems.Items.Select(item => (item.Id, item.ItemMasterId)));
        Assert.Equal(2, _game.Model.GalleryModel.GetGalleryCurrentCount());
    }

    [Fact]
    public void NothingMovesWhereThereIsNoRoom()
    {
        // Two items in the bag and two more would make 4 where 3 fit. The move is refused as a
        // whole, which is why item 1 can still be moved on the next line.
        Assert.False(Items.MoveToBaggage(1, [1, 2]));
        Assert.True(Items.MoveToBaggage(1, [1]));
        Assert.True(Items.IsBaggageFull(1));
        Assert.False(Items.AddBread(1));

        // Item 2 and eight loaves fill 9 of 10 places. Two more items would make 11 and are
        // refused together, while one fits exactly. It is the equipped sword, which must lose its
        // place among the equipped ids when it leaves the bag.
        Items.AddStorehouseItems(Enumerable.Repeat(new RewardItem(Bread, 0), 8));
        Assert.False(Items.MoveToStorehouse([4, 1]));
        Assert.True(Items.MoveToStorehouse([4]));
        Assert.Empty(Items.EquippedItemIds.Items);
    }

    [Fact]
    public void SellingPaysAndUnequips()
    {
        Items.SellItem([1, 2, 4]);

        // The bread pays 5. A sword pays 50 and 10 more for each point of its value, so the one
        // with value 2 pays 70 and the plain one 50.
        Assert.Equal(250 + 5 + 70 + 50, Items.Gold.Item);
        Assert.Empty(Items.StorehouseItems.Items);
        Assert.Empty(Items.EquippedItemIds.Items);
        Assert.Equal(3, Assert.Single(Items.BaggageItems.Items).Id);
    }

    [Fact]
    public void OneItemOfAKindIsEquippedAtATime()
    {
        Items.ResetBaggageItem([new(3, Shield, 0, null, false), new(4, Sword, 0, null, false), new(5, Sword, 0, null, false), new(6, Bread, 0, null, false)]);

        // Sword 4 is equipped from the start.
        Assert.Equal([4, 3], EquippedAfter(3));
        // Sword 5 replaces sword 4 and goes to the end of the list. Equipping it again takes it
        // off, and bread changes nothing because it can't be equipped.
        Assert.Equal([3, 5], EquippedAfter(5));
        Assert.Equal([3], EquippedAfter(5));
        Assert.Equal([3], EquippedAfter(6));

        IEnumerable<int> EquippedAfter(int id)
        {
            // The item is looked up by id on each call, and the result is copied into a new list,
            // so later calls can't change what was compared.
            Items.Equip(Items.BaggageItems.GetItem(new(id))!);
            return [.. Items.EquippedItemIds.Items.Select(equipped => equipped.Value)];
        }
    }

    [Fact]
    public void SortedArrowsFillTheStackInUse()
    {
        Items.ResetBaggageItem(
        [
            new(1, Arrow, 95, null, false), new(2, Arrow + 1, 60, null, false), new(3, Bread, 0, null, false),
            new(4, Arrow, 10, null, false), new(5, Arrow + 1, 60, null, false), new(6, Arrow + 1, 60, null, false),
        ]);
        // Arrow stack 4 is equipped although stack 1 comes first and is larger, so the test can
        // tell which of them is filled first.
        Items.ResetEquipmentItemIds([4]);

        Items.Sort(ItemStorageType.Baggage);

        // A stack holds 99. The 105 arrows become 99 in the equipped stack 4 and 6 in stack 1. The
        // 180 stones become 99 and 81, which empties stack 6 and removes it. Bread follows the
        // arrows.
        Assert.Equal([(4, 99), (1, 6), (2, 99), (5, 81), (3, 0)], Items.BaggageItems.Items.Select(item => (item.Id, item.Value)));
    }

    [Fact]
    public void WhatComesHomeGetsNewIds()
    {
        // The ids 1 and 2 from the dungeon are already taken in the storehouse. The items get 5
        // and 6 instead, and the equipped id 2 has to be translated to 6 along with them.
        Items.MovePlayerBaggageFromDungeonToHome([2], [new(1, Bread, 0, null, false), new(2, Sword, 3, new(1, null), true)]);

        Assert.Equal([5, 6], Items.BaggageItems.Items.Select(item => item.Id));
        Assert.Equal((3, true), (Items.EquippedWeapon!.Value, Items.EquippedWeapon.IsCursed));
    }

    [Fact]
    public void NobodyPaysForNothing()
    {
        var products = _game.Model.ProductModel;

        // Three refusals have different reasons: product 2 would give nothing, product 3 costs
        // medals, and product 1 costs gold. The fourth asks for one gold more than the 250 there
        // are. The balances afterwards show that none of them took a payment.
        Assert.False(products.PurchaseWithGold(_game.Model.Masters.GetProduct(2)!));
        Assert.False(products.PurchaseWithGold(_game.Model.Masters.GetProduct(3)!));
        Assert.False(products.PurchaseWithMedal(_game.Model.Masters.GetProduct(1)!));
        Assert.False(products.PurchaseWithGold(251));
        Assert.Equal((250, 5), (products.Gold.Item, products.Medal.Item));

        Assert.True(products.PurchaseWithGold(_game.Model.Masters.GetProduct(1)!));
        // The one extension on sale adds 5 places to 10. With it bought there is nothing left to
        // extend, and the remaining 150 gold can be spent to the last coin.
        Assert.Equal((15, false), (Items.StorehouseCapacity, Items.CanExtendStorehouse));
        Assert.True(products.PurchaseWithGold(150));
    }

    [Fact]
    public void SoldOutGoodsLeaveTheShop()
    {
        var shop = _game.Model.ShopModel;
        Assert.Equal([1, 2], shop.SellingItems.Select(entry => entry.Id));

        // A faulty view doesn't come between the gold and the goods.
        using var view = shop.SellingItemChanged.Subscribe(_ => throw new InvalidOperationException("the view"));
        Assert.True(shop.BuyItem((ShopMasterGold)_game.Model.Masters.GetShop(1)!));
        // The gift contains the hat that shop entry 2 sells. Owning it removes that entry, just as
        // the purchase removed the sword that is sold once.
        _game.Model.GalleryModel.OpenGalleryReward(1);

        // The value 3 marks the bought sword, since the one from the gift has 1.
        Assert.Contains(Items.BaggageItems.Items, item => item.Value == 3);
        Assert.Empty(shop.SellingItems);
        Assert.Equal(Hat, Assert.Single(Items.GetHeadgearItems(1)).Id);
    }

    /// <summary>
    /// Lets calls without a result stand in the same table as those that report success. A failure
    /// in them shows as an exception.
    /// </summary>
    private static bool Do(Action action)
    {
        action();
        return true;
    }
}
