/*
 * Lets a Monkey play for some game minutes and checks two things: that random input and kills end
 * without a report, and that damage done on purpose is reported. The tests of the second kind play
 * until the game is in a fitting state, tamper with it through the host, and expect the next Play
 * or Finish to throw. xUnit makes a new instance for each case, so every tally starts at zero.
 */
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Home;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>The long form is "dotnet run --project benchmarks -c Release monkey 1 24".</summary>
public sealed class MonkeyTests
{
    private const int MostMinutes = 30;

    private readonly Tally _tally = new();

    private long Kills => _tally[Tally.KillsBetweenFrames] + _tally[Tally.KillsWhileSaving];

    [Theory]
    [InlineData(1, nameof(Upbringing.Newcomer))]
    [InlineData(2, nameof(Upbringing.Veteran))]
    public void RandomInputAndKillsBreakNothing(int seed, string upbringing)
    {
        using var monkey = new Monkey(seed, Enum.Parse<Upbringing>(upbringing), _tally);

        monkey.Play(MostMinutes, HasSeenEnough);
        // Replays of finished runs wait in a queue until the program ends, so the two counts below
        // can agree only after this.
        monkey.Finish();

        Assert.True(HasSeenEnough(), $"{_tally}");
        Assert.Equal(_tally[Tally.Runs], _tally[Tally.FinalReplays]);

        bool HasSeenEnough() => _tally[Tally.Runs] > 0 && _tally[Tally.Deals] > 3 && Kills > 2;
    }

    [Fact]
    public void ItNoticesAGameThatAnswersNoMore()
    {
        // The constructor has already chosen an end by now, but the monkey reads this flag only
        // when that end is due, so setting it here is early enough.
        using var monkey = new Monkey(1, Upbringing.Heir, _tally) { KillsAtRandom = false };
        monkey.Play(MostMinutes, () => monkey.Host.IsVillageFree);

        _ = monkey.Host.Scene.LoadingIndicator.LoadingOn(static _ => new TaskCompletionSource().Task, default);

        AssertFails("Nothing has answered for a minute", () => monkey.Play(2));
    }

    [Fact]
    public void ItNoticesADrawThatAReplayDoesNotMake()
    {
        using var monkey = new Monkey(1, Upbringing.Heir, _tally) { KillsAtRandom = false };
        monkey.Play(MostMinutes, () => monkey.Host.Run is { GameState: GameState.WaitInput, IsReplaying: false, FloorTurnCount: > 2 });

        // No act of the player makes this draw, so the replay taken down next cannot repeat it.
        monkey.Host.Run!.Random.Next(2);
        monkey.SampleReplay();

        AssertFails("A replay ends otherwise than its run", monkey.Finish);
    }

    [Theory]
    [InlineData(false, "The start finds possessions that never were")]
    [InlineData(true, "Nothing explains this change")]
    public void ItNoticesAPurchaseThatIsSavedInHalvesOrMadeTwice(bool isMadeTwice, string fault)
    {
        using var monkey = new Monkey(1, Upbringing.Heir, _tally) { KillsAtRandom = false };
        monkey.Play(MostMinutes, () => monkey.Host.IsVillageFree);
        var (host, game) = (monkey.Host, monkey.Host.Game);
        var goods = game.ShopModel.SellingItems.OfType<ShopMasterGold>().First();
        _ = host.Scene.CreateMainSceneDialogGroup().ShowAsync(new DialogModelFactory(game).CreateShopPurchase(goods.Id, 1));
        host.AwaitWindow<ShopPurchaseDialogModel>();

        game.ItemModel.AddGold(-goods.SellingPrice);
        // The payment must be on the disk before the kill is armed, or the payment itself would be
        // the change that is prevented.
        game.GameStorage.CatchUp();
        monkey.Folder.KillBefore(_ => !isMadeTwice);
        game.ItemModel.AddStorehouseItems([goods.Item]);
        // This frame lets the books explain the first purchase by the open window, which leaves
        // nothing to explain the second. After a kill the second no longer matters, as the
        // folder's remains are already taken.
        host.Loop.Step();
        game.ShopModel.BuyItem(goods);

        AssertFails(fault, monkey.Finish);
    }

    private static void AssertFails(string fault, Action play)
    {
        var report = Assert.Throws<MonkeyException>(play).Message;
        Assert.Contains(fault, report);
        Assert.StartsWith("Seed 1,", report);
    }
}
