using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.UI;
using Quarn;
using TaskNavigation.Behaviours;
using Words = Pelvane.Gloamvale.TermDefinition.Common;

namespace Gloamvale.Play.Tests.Shops;

public sealed class ShopTests
{
    private static string Buy => TermDefinition.ShopPurchaseDialog.Purchase;

    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Keyboard)]
    [InlineData(Device.Gamepad)]
    public void MedalsBuyAHatThatIsWornEverywhere(Device device)
    {
        using var home = new Household(device);
        var hands = home.Hands;
        var (entry, price) = FindHat(home);
        var hat = entry.Item.ItemMaster!;
        Set(home, medals: 0);

        hands.Press("Medals", Key.V, GamepadButtons.West);
        for (var i = 0; i < price; i++)
        {
            hands.Choose(TermDefinition.MedalDetailButtonContent.Watch);
        }

        hands.Await($"{price - 1} → {price}");
        hands.Use(TermDefinition.MedalDetailDialog.GotoShop, Key.B, GamepadButtons.North);
        hands.Choose(hat.Name);
        hands.Use(Buy, Key.X, GamepadButtons.South);
        hands.Await(TermDefinition.PurchaseDialog.BuyMedal);
        hands.Use(Buy, Key.B, GamepadButtons.North);
        hands.Use(Words.Ok, Key.X, GamepadButtons.South);
        hands.Await(string.Format(TermDefinition.ConfirmWatchMovieRewardDialog.ResultTextFormat, entry.ProductMaster!.Name));
        hands.Close();
        home.Settle();
        Assert.Equal((0, 1), (home.Items.Medal.Item, home.OpenWindows));
        Assert.DoesNotContain(hat.Name, home.Player.Texts);
        Assert.NotNull(home.Host.Loop.World.Events.Selected?.GetComponent<MedalShopContent>());
        hands.Close();
        home.AwaitHome();

        hands.Press("Character", Key.B, GamepadButtons.North);
        hands.Use(Words.Headgear, Key.B, GamepadButtons.North);
        hands.Choose(hat.Name);
        hands.Use(Words.Equipment, Key.X, GamepadButtons.South);
        home.Settle();
        hands.Use(Words.Back, Key.C, GamepadButtons.East);
        home.AwaitHome();

        var dungeon = home.Game.Masters.Dungeons.First(static dungeon => dungeon is { IsNormal: true, IsTutorial: false });
        home.Show<DungeonSelectionResult>(home.Dialogs.CreateDungeonConfirmation(dungeon.Id, home.HeroId));
        Assert.Equal(hat, ((RenderCharacterViewModel)Assert.Single(home.FindAll<RenderCharacterView>()).DataContext!).EquipedHeadgear);
        home.Host.GoTo<DungeonPage>(PageGroupNames.DungeonKey, new DungeonGroupModel(home.Game, dungeon.Id, home.HeroId, 1, 1));
        home.CloseWindowsUntil(() => home.Host.Loop.World.Find<MainSystem>()?.GameState == GameState.WaitInput);
        Assert.Equal(hat, home.Host.Loop.World.Find<MainSystem>()!.Player.Headgear);
    }

    [Theory]
    [InlineData(0, 1, true)]
    [InlineData(-1, 1, false)]
    [InlineData(-1, 0, false)]
    [InlineData(0, 0, false)]
    public void WhatStandsInTheWayIsSaidBeforeAnythingIsPaid(int spareGold, int freePlaces, bool isSold)
    {
        using var home = new Household();
        var entry = FindGoods(home, SellingType.Anytime);
        var carried = home.Game.ShopModel.GetBaggageCapacity(home.HeroId) - freePlaces;
        home.Own(home.Loaves(carried), []);
        Set(home, gold: entry.SellingPrice + spareGold);
        var way = home.Show<ShopNavigationType>(home.Dialogs.CreateShop(home.HeroId));

        home.Click(entry.Item.GetDisplayName(), Buy);

        var isFull = !isSold && spareGold == 0;
        var message = isSold ? string.Format(TermDefinition.ShopDialog.BuyMessageFormat, entry.Item.GetDisplayName())
            : isFull ? TermDefinition.ShopDialog.BaggageIsFull
            : Words.NotEnoughGoldMessage;
        home.Host.Await(message);
        Assert.Equal(isSold ? (0, carried + 1) : (entry.SellingPrice + spareGold, carried), (home.Items.Gold.Item, home.Bag.Length));
        home.Click(isFull ? [TermDefinition.ShopDialog.SortItems] : [Words.Close, Words.Close]);
        Assert.Equal(isFull ? ShopNavigationType.MyBag : ShopNavigationType.Back, home.Answer(way));
    }

    [Fact]
    public void TappingOnAfterTheTipBuysNoMeat()
    {
        using var home = new Household(Device.Keyboard);
        var shop = home.Show<object>(home.Dialogs.CreateDungeonShop(static _ => { }));
        home.Host.StepUntil(() => home.FindAll<DungeonTipsDialog>() is [{ IsLoaded: true }]);

        home.Player.Play("60 +X 4 -X 8 +X 4 -X 20");

        Assert.Equal((1, false), (home.OpenWindows, shop.IsCompleted));
    }

    [Fact]
    public void WhatIsSoldOnceLeavesTheShopAndKeysGoOnFromItsPlace()
    {
        using var home = new Household(Device.Keyboard);
        var entry = FindGoods(home, SellingType.JustOnce);
        Set(home, gold: 9 * entry.SellingPrice);
        var shop = home.Dialogs.CreateShop(home.HeroId);
        home.Show<ShopNavigationType>(shop);
        var next = shop.ContentModels.SkipWhile(row => row.Master != entry).ElementAt(1).Master;

        for (var i = 0; i < shop.ContentModels.Length && !home.Player.Texts.Contains(entry.Item.GetDisplayName()); i++)
        {
            home.Player.Press(Key.Down);
            home.Settle();
        }

        home.Hands.Choose(entry.Item.GetDisplayName());
        home.Hands.Await(Buy);
        home.Player.Press(Key.X);
        home.Player.Press(Key.X);
        home.Hands.Await(string.Format(TermDefinition.ShopDialog.BuyMessageForJustOnceItemFormat, entry.Item.GetDisplayName()));
        home.Hands.Close();
        home.Settle();

        Assert.Equal((8 * entry.SellingPrice, 1), (home.Items.Gold.Item, home.Bag.Length));
        Assert.DoesNotContain(entry.Item.GetDisplayName(), home.Player.Texts);
        Assert.Equal(next, (home.Host.Loop.World.Events.Selected?.GetComponent<ShopContent>()?.DataContext as ShopContentModel)?.Master);
    }

    [Fact]
    public void NothingIsBoughtByTheKeyThatFollowsEscapeTooEarly()
    {
        using var home = new Household(Device.Keyboard);
        var entry = FindGoods(home, SellingType.Anytime);
        Set(home, gold: entry.SellingPrice);
        home.Show<ShopNavigationType>(home.Dialogs.CreateShop(home.HeroId));
        home.Hands.Choose(entry.Item.GetDisplayName());
        home.Hands.Await(Buy);

        home.Player.Hold(Key.Escape);
        home.Host.Loop.Step(4);
        home.Player.Press(Key.X, 4);
        home.Player.Release(Key.Escape);
        home.Settle();

        Assert.Equal((entry.SellingPrice, 1), (home.Items.Gold.Item, home.OpenWindows));
    }

    [Fact]
    public void GoodsAreNewUntilEitherShopHasClosed()
    {
        using var home = new Household();
        var later = home.Game.Masters.Shops.OfType<ShopMasterGold>().First(static entry => entry.UnlockCondition is not null);
        Assert.False(HasNews(home.Dialogs.CreateShop(home.HeroId)));

        home.SetRecord(later.UnlockCondition!.DungeonMaster!, new() { AchievedCount = later.UnlockCondition.Count });
        Assert.True(HasNews(home.Dialogs.CreateShop(home.HeroId)));
        Assert.False(HasNews(home.Dialogs.CreateShop(home.HeroId)));

        bool HasNews(ShopDialogModel shop)
        {
            home.Show<ShopNavigationType>(shop);
            var isNew = shop.ContentModels.Any(static row => row.IsNew);
            home.AwaitHome();
            return isNew;
        }
    }

    [Fact]
    public void TheMedalShopKeepsTheHelmsBackAndSellsNoHatThatNobodyCanWear()
    {
        using var home = new Household();
        Set(home, medals: 99);
        var shop = home.Dialogs.CreateMedalShop(home.HeroId);
        home.Show<ShopNavigationType>(shop);
        Assert.DoesNotContain(shop.ContentModels, static row => DungeonDefine.BraveHeadgearProductMasterIds.Contains(row.ProductMaster.Id));
        var foreign = shop.ContentModels.First(row => !home.Game.ShopModel.CanEquipShopItem(row.Master));

        home.Show<bool>(home.Dialogs.CreateShopPurchase(foreign.Master.Id, home.HeroId));
        home.Click(Buy);

        home.Host.Await(TermDefinition.ShopPurchaseDialog.UnlockedCharacter);
        Assert.Equal(99, home.Items.Medal.Item);
    }

    [Fact]
    public void TicketsAreSoldUpToTheirLimit()
    {
        using var home = new Household();
        var (settings, expeditions) = (home.Game.Masters.ExpeditionSettingMaster, home.Game.ExpeditionModel);
        var offer = settings.ExpeditionTicketMasters!.First(static offer => offer.ProductMaster!.Price is PriceGold);
        var (name, price, limit) = (offer.ProductMaster!.Name, ((PriceGold)offer.ProductMaster.Price!).Value, settings.ExpeditionTicketPurchaseUpperLimit);
        expeditions.AddExpeditionTicket(limit - expeditions.ExpeditionTicket, null);
        Set(home, gold: price - 1);
        home.Show<object>(home.Dialogs.CreateTicketShop());

        home.Click(name, Buy);
        home.Host.Await(Words.NotEnoughGoldMessage);
        Set(home, gold: 2 * price);
        home.Click(Words.Close, Buy, Words.Cancel, Buy, Words.Ok, Words.Close, name);

        home.Host.Await(TermDefinition.TicketShopDialog.TicketPurchaseUpperLimit);
        Assert.Equal((price, limit + offer.Value), (home.Items.Gold.Item, expeditions.ExpeditionTicket));
        Assert.Contains($"{limit + offer.Value}", home.Player.Texts);
    }

    [Fact]
    public void OneTapMoreThanThereAreMedalsDoesNotOpenTheirShop()
    {
        using var home = new Household(Device.Keyboard);
        Set(home, medals: 0);
        home.Show<ShopNavigationType>(home.Dialogs.CreateMedalDetail());

        home.Player.Play("+X 4 -X 8 +X 4 -X 8 +X 4 -X 8 +X 4 -X 8 +X 4 -X 8 +X 4 -X 20");
        Assert.Equal((5, 1), (home.Items.Medal.Item, home.FindAll<MedalDetailDialog>().Length));

        home.Player.Press(Key.X);
        home.Settle();
        Assert.Empty(home.FindAll<MedalDetailDialog>());
    }

    [Fact]
    public void MedalsComeBackWhileTheWindowIsOpenButNotBeyondTheLimit()
    {
        var clock = new ShiftedClock(new DateTimeOffset(2030, 1, 1, 23, 50, 0, TimeSpan.Zero) - DateTimeOffset.UtcNow);
        using var home = new Household(clock: clock);
        var (take, limit) = (TermDefinition.MedalDetailButtonContent.Watch, home.Game.Masters.ShopSettingMaster.TotalMedalUpperLimit);
        Set(home, medals: limit - 2);
        home.Show<ShopNavigationType>(home.Dialogs.CreateMedalDetail());
        home.Click(take, take);
        Assert.Equal(3, home.Player.Texts.Count(text => text == take));
        Assert.Contains(home.Player.Texts, static text => text.StartsWith(string.Format(TermDefinition.MedalDetailDialog.RemainingTimeFormat, "09:"), StringComparison.Ordinal));

        clock.Shift += TimeSpan.FromMinutes(10);
        home.Host.StepUntil(() => home.Player.Texts.Count(text => text == take) == 5);
        home.Click(take);

        home.Host.Await(TermDefinition.MedalDetailDialog.MedalMax);
        Assert.Equal(limit, home.Items.Medal.Item);
    }

    /// <summary>Every state that the file goes through during a purchase is what a killed program would leave behind.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AKilledPurchaseLeavesThePriceOrTheGoods(bool isHat)
    {
        const string SaveFile = "SyncResult/SyncResult.dat1";
        List<byte[]> saves = [];
        int entryId, price;
        using (var home = new Household())
        {
            var (goods, hat) = (FindGoods(home, SellingType.JustOnce), FindHat(home));
            (entryId, price) = isHat ? (hat.Entry.Id, hat.Price) : (goods.Id, goods.SellingPrice);
            Set(home, gold: price, medals: price);
            home.Show<ShopNavigationType>(isHat ? home.Dialogs.CreateMedalShop(home.HeroId) : home.Dialogs.CreateShop(home.HeroId));
            Keep();

            // The row may be out of sight.
            home.FindAll<CommonButton>().Single(row => (row.DataContext as ShopContentModelBase)?.Master.Id == entryId).UIButton.OnSubmit();
            foreach (var text in (string[])(isHat ? [Buy, Buy, Words.Ok, Words.Close] : [Buy, Words.Close]))
            {
                home.Host.Await(text);
                home.Player.Click(text);
                for (var frame = 0; frame < 30; frame++)
                {
                    Keep();
                    home.Host.Loop.Step();
                }
            }

            void Keep()
            {
                home.Game.GameStorage.Finish();
                var save = File.ReadAllBytes(Path.Combine(home.Folder, SaveFile));
                if (saves is [] || !saves[^1].SequenceEqual(save))
                {
                    saves.Add(save);
                }
            }
        }

        Assert.Equal([(price, false), (0, true)], saves.Select(Open));

        (int Money, bool HasGoods) Open(byte[] save)
        {
            using var folder = new DataFolder();
            Directory.CreateDirectory(Path.GetDirectoryName(folder[SaveFile])!);
            File.WriteAllBytes(folder[SaveFile], save);
            using var host = new GameHost(folder.Path);
            host.AwaitPage<PageViewBase>();
            var (items, id) = (host.Game.ItemModel, host.Game.Masters.GetShop(entryId)!.GetRewardItems().Single().ItemMasterId);
            return isHat
                ? (items.Medal.Item, items.GetHeadgearItemsForAllCharacters().Any(item => item.Id == id))
                : (items.Gold.Item, items.BaggageItems.Items.Any(item => item.ItemMasterId == id));
        }
    }

    private static ShopMasterGold FindGoods(Household home, SellingType type) =>
        home.Game.ShopModel.SellingItems.OfType<ShopMasterGold>().First(entry => entry.SellingType == type);

    private static (ShopMasterMedal Entry, int Price) FindHat(Household home)
    {
        var entry = home.Game.ShopModel.SellingItems.OfType<ShopMasterMedal>().First();
        return (entry, ((PriceMedal)entry.ProductMaster!.Price!).Value);
    }

    private static void Set(Household home, int gold = 0, int medals = 0)
    {
        home.Items.AddGold(gold - home.Items.Gold.Item);
        home.Items.AddMedal(medals - home.Items.Medal.Item);
    }
}
