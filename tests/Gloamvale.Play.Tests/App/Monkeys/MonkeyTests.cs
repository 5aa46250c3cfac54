using Pelvane.Gloamvale.Pages.Home;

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
}
