using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Home;
using Quarn;
using Terms = Pelvane.Gloamvale.TermDefinition.HomeItemSelectionDialog;

namespace Gloamvale.Play.Tests.Departure;

public sealed class StorehouseTests : IDisposable
{
    private readonly Household _home = new();

    public void Dispose() => _home.Dispose();

    [Fact]
    public void HundredsOfThingsNeedFewViewsAndKeepTheirTicksWhileTheyScroll()
    {
        const int Count = 500;
        _home.Own([], _home.Loaves(Count));
        var gold = _home.Items.Gold.Item;
        var model = Open(ItemStorageType.Storehouse);
        _home.Player.Press(Key.Up);
        _home.Player.Press(Key.Space);
        Assert.Equal(Count, model.SelectedCount);

        // A held key walks on to the last row, and stays there.
        _home.Player.Press(Key.Down, frames: 60 * 60);
        _home.Player.Press(Key.Space);
        Assert.Equal(Enumerable.Range(1, Count - 1), model.GetSelectedItemIds());
        Assert.All(_home.FindAll<HomeItemSelectionContent>(), static row => Assert.Equal(((HomeItemSelectionContentModel)row.DataContext!).Selected, row.Toggle.IsOn));

        _home.Click(TermDefinition.Common.Sell);
        Assert.InRange(_home.FindAll<HomeItemSelectionContent>().Length + _home.FindAll<HomeItemSellingContent>().Length, 2, 40);
        _home.Click(TermDefinition.Common.Ok);
        Assert.Equal(Count, Assert.Single(_home.Items.StorehouseItems.Items).Id);
        Assert.Equal(gold + (Count - 1) * _home.Some(ItemCategoryType.Food).BaseSellingPrice, _home.Items.Gold.Item);
    }

    /// <summary>A window that is opened again has spare rows, which get their items a moment after they are shown.</summary>
    [Fact]
    public void TheTickKeyMayComeWithTheClickOnTheOtherTab()
    {
        _home.Own([], _home.Loaves(24));
        Open(ItemStorageType.Storehouse);
        _home.Click(TermDefinition.Common.Close);
        var model = Open(ItemStorageType.Baggage);
        var tab = _home.FindAll<Text>().First(static text => text.PlainContent.StartsWith(Terms.StorehouseTab, StringComparison.Ordinal));
        _home.Player.Press(Key.Down);

        _home.Player.MovePointer(tab.RectTransform.WorldBounds.Center, PointerButtons.Primary);
        _home.Player.Hold(Key.Space);
        _home.Player.MovePointer(tab.RectTransform.WorldBounds.Center);
        _home.Settle();

        Assert.Equal(ItemStorageType.Storehouse, model.SelectionType);
        Assert.Empty(_home.Host.TakeErrors());
    }

    [Fact]
    public void TheFirstArrowAfterTheMouseLeadsToTheOtherTab()
    {
        var bread = _home.Some(ItemCategoryType.Food);
        _home.Own([], [bread, bread]);
        var model = Open(ItemStorageType.Storehouse);
        _home.Click(bread.Name, Terms.MoveToBaggage);

        _home.Player.Press(Key.Left);

        Assert.Equal(ItemStorageType.Baggage, model.SelectionType);
    }

    [Fact]
    public void NothingIsMovedByTheKeyThatFollowsEscapeTooEarly()
    {
        var bread = _home.Some(ItemCategoryType.Food);
        _home.Own([], [bread]);
        Open(ItemStorageType.Storehouse);
        _home.Click(bread.Name);

        _home.Player.Play("+Escape 4 +Digit2 4 -Digit2 4 -Escape 20");

        Assert.Equal((1, 1), (_home.Storehouse.Length, _home.OpenWindows));
    }

    [Fact]
    public void TheBackKeyLeavesAWindowOpenThatStillWaitsForTheAnswerOfAnother()
    {
        _home.Own(_home.Loaves(1), _home.Loaves(_home.Items.StorehouseCapacity));
        Open(ItemStorageType.Baggage);
        _home.Click(Terms.AllSelect, Terms.MoveToStorehouse);

        _home.Player.Click(Terms.ExpandStorehouse);
        _home.Player.Press(Key.Escape);
        _home.Settle();
        _home.Settle();

        Assert.Equal((1, 1), (_home.FindAll<HomeItemSelectionDialog>().Length, _home.FindAll<PurchaseDialog>().Length));
    }

    [Fact]
    public void ABagTakesAllThatIsTickedOrNothing()
    {
        _home.Own(_home.Loaves(_home.Game.CharacterModel.GetBaggageCapacity(_home.HeroId) - 2), _home.Loaves(3));
        var model = Open(ItemStorageType.Storehouse);

        _home.Click(Terms.AllSelect, Terms.MoveToBaggage, TermDefinition.Common.Close);
        Assert.Equal((3, 3), (_home.Storehouse.Length, model.SelectedCount));

        _home.Player.Click(_home.FindAll<HomeItemSelectionContent>()[0].Toggle.RectTransform.WorldBounds.Center);
        _home.Click(Terms.MoveToBaggage);
        Assert.Equal((1, 0), (_home.Storehouse.Length, model.SelectedCount));
    }

    [Theory]
    [InlineData(10, 0)]
    [InlineData(11, 11)]
    public void AFullStorehouseOffersItsExtension(int carried, int left)
    {
        var capacity = _home.Items.StorehouseCapacity;
        _home.Own(_home.Loaves(carried), _home.Loaves(capacity));
        _home.Items.AddGold(ItemModel.MaximumGoldValue);
        _home.Items.AddMedal(99);
        Open(ItemStorageType.Baggage);

        _home.Click(
            Terms.AllSelect, Terms.MoveToStorehouse, Terms.ExpandStorehouse, TermDefinition.PurchaseDialog.BuyGoldButtonLabel, TermDefinition.Common.Ok, TermDefinition.Common.Close);

        Assert.Equal(left, _home.Bag.Length);
        Assert.Contains($"{Terms.StorehouseTab}\n({capacity + carried - left}/{capacity + 10})", _home.Player.Texts);
    }

    [Fact]
    public void NothingIsSoldWithWhatIsNotForSaleOrAgainstTheSecondQuestion()
    {
        var (sword, keepsake) = (_home.Some(ItemCategoryType.Weapon), _home.Game.Masters.Items.First(static item => item.IsDisableSale && item.Type.CanEquip()));
        _home.Own([sword, keepsake], []);
        _home.Items.Equip(_home.Items.BaggageItems.Items.First());
        Open(ItemStorageType.Baggage);

        _home.Click(Terms.AllSelect, TermDefinition.Common.Sell);
        Assert.Single(_home.FindAll<HomeFeedItemSellingContent>());
        _home.Click(TermDefinition.Common.Close, keepsake.Name, TermDefinition.Common.Sell);
        Assert.Contains(string.Format(TermDefinition.HomeItemOperationDialog.CannotSellFormat, keepsake.Name), _home.Player.Texts);
        _home.Click(TermDefinition.Common.Close, TermDefinition.Common.Close);
        _home.Click(sword.Name, TermDefinition.Common.Sell, TermDefinition.Common.Ok, TermDefinition.Common.Cancel);

        Assert.Equal([sword.Name, keepsake.Name], _home.Bag);
        Assert.Equal(1, _home.OpenWindows);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NothingCursedIsPutOn(bool isDeparting)
    {
        var sword = _home.Some(ItemCategoryType.Weapon);
        _home.Items.ResetBaggageItem([new Item(1, sword.Id, 0, null, true)]);
        _home.Show<DungeonSelectionResult>(isDeparting
            ? _home.Dialogs.CreateDungeonConfirmation(_home.Game.Masters.Dungeons.First().Id, _home.HeroId)
            : _home.Dialogs.CreateHomeItemSelection(ItemStorageType.Baggage));

        _home.Click(sword.Name, TermDefinition.Common.Equipment);

        Assert.Contains(TermDefinition.HomePage.CursedItemsCanNotBeEquipped, _home.Player.Texts);
        Assert.Null(_home.Items.EquippedWeapon);
    }

    [Fact]
    public void AHugeSaleFillsThePurseAndDoesNotOverflow()
    {
        var coins = _home.Some(ItemCategoryType.Gold);
        _home.Items.ResetStorehouseItem(Enumerable.Range(1, 3).Select(id => new Item(id, coins.Id, 900_000_000, null, false)));
        Open(ItemStorageType.Storehouse);

        _home.Click(Terms.AllSelect, TermDefinition.Common.Sell);
        Assert.Contains("2,700,000,000G", _home.Player.Texts);
        _home.Click(TermDefinition.Common.Ok);

        Assert.Equal(ItemModel.MaximumGoldValue, _home.Items.Gold.Item);
    }

    /// <summary>The second press comes while the first one's window closes or opens, also in the frame between two windows.</summary>
    [Fact]
    public void ASecondPressOpensNoSecondWindow()
    {
        var sword = _home.Some(ItemCategoryType.Weapon);
        _home.Own([sword], []);
        Open(ItemStorageType.Baggage);
        for (var gap = 0; gap < 6; gap++)
        {
            Twice(Key.Enter, Key.Enter, gap / 2);
            Assert.Equal(2, _home.OpenWindows);
            Twice(Key.B, Key.Enter, gap + 2);
            Assert.Equal((2, 1), (_home.OpenWindows, _home.FindAll<HomeItemSellingDialog>().Length));
            _home.Player.Press(Key.C);
            _home.Settle();
            Assert.Equal(1, _home.OpenWindows);
        }

        Assert.Equal([sword.Name], _home.Bag);

        void Twice(Key first, Key second, int frames)
        {
            _home.Player.Press(first);
            _home.Host.Loop.Step(frames);
            _home.Player.Press(second);
            _home.Settle();
        }
    }

    private HomeItemSelectionDialogModel Open(ItemStorageType tab)
    {
        var model = _home.Dialogs.CreateHomeItemSelection(tab);
        _home.Show<object>(model);
        return model;
    }
}
