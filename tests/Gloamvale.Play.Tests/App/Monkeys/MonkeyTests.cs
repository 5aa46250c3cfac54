using Gloamvale.Play.Tests.Departure;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Home;
using Xunit.Sdk;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>The long form is "dotnet run --project benchmarks monkey 1 100".</summary>
public sealed class MonkeyTests
{
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void RandomInputBreaksNothing(int seed, bool isRich)
    {
        using var monkey = new Monkey(seed, isRich);

        monkey.Play(800);

        Assert.Contains(nameof(HomePage), monkey.Visited);
        Assert.NotEqual(0, monkey.Deals);
    }

    [Fact]
    public void TheBookkeeperNoticesAPurchaseThatIsMadeTwice()
    {
        using var home = new Household();
        var (books, goods) = (new Bookkeeper(), home.Game.ShopModel.SellingItems.OfType<ShopMasterGold>().First());
        home.Items.AddGold(2 * goods.SellingPrice);
        home.Show<bool>(home.Dialogs.CreateShopPurchase(goods.Id, home.HeroId));
        books.Check(home.Host);

        home.Game.ShopModel.BuyItem(goods);
        books.Check(home.Host);
        home.Game.ShopModel.BuyItem(goods);

        Assert.Throws<FailException>(() => books.Check(home.Host));
    }
}
