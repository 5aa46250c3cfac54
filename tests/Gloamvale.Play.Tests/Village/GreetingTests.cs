using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Game;
using Pelvane.Gloamvale.Pages;
using Quarn;

namespace Gloamvale.Play.Tests.Village;

public sealed class GreetingTests : IDisposable
{
    private static readonly int[] Helps = [2000, 2101, 2010, 2011];

    private readonly DataFolder _folder = new();
    private readonly List<string> _seen = [];

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void EverythingDueComesInOrderAndOnceAlsoWhenTheProgramEndsAtEachWindow(bool isInterrupted)
    {
        var host = Start();
        host.Finish(Villager.Cellar);
        host.Finish(Villager.Levee);
        var result = host.Finish(Villager.Gloamwell);
        var gallery = host.Game.GalleryModel;
        gallery.AddGalleryAchievements(host.Game.Masters.Enemys.Take(5).Select(enemy => gallery.CreateGalleryAchievementEnemy(enemy.Id, 1, 0, isTamed: true)!));
        var gold = host.Game.ItemModel.Gold.Item;

        host.ComeHome(result);
        while (AwaitNext(host) is { } window)
        {
            _seen.Add(window);
            if (isInterrupted)
            {
                host.Dispose();
                host = Start();
                host.ComeHome(result);

                // The helm is the player's before its window opens; every other window waits to be closed.
                if (window == TermDefinition.HomePage.AcquiredBraveHeadgear)
                {
                    continue;
                }

                Assert.Equal(window, AwaitNext(host));
            }

            // Whoever taps through the words before it must still see the window.
            var model = host.Windows.Single();
            host.Hands.Press(Key.X, default);
            host.Loop.Step(30);
            Assert.Contains(model, host.Windows);
            host.Hands.Press(Key.C, default);
            host.StepUntil(() => !host.Windows.Contains(model));
        }

        using (host)
        {
            Assert.Equal(["2000", "Poppy's Travel Kit", "A Little Something", "Trophy", "Received the Champion's Helm!", "A Friend to All", "2101", "2011"], _seen);
            Assert.Equal(gold + 500, host.Game.ItemModel.Gold.Item);
            Assert.Equal(1, host.Game.ExpeditionModel.ExpeditionTicket);
            Assert.Equal([1214, 1215, 1216, 1217], host.Game.ItemModel.GetHeadgearItemsForAllCharacters().Select(static hat => hat.Id).Where(static id => id is >= 1214 and <= 1217).Order());

            host.ComeHome(result);
            Assert.Null(AwaitNext(host));
        }
    }

    [Theory]
    [InlineData(DungeonResultType.GameOver, Villager.Gloamwell, "2010")]
    [InlineData(DungeonResultType.GameClear, Villager.Cellar, null)]
    [InlineData(DungeonResultType.EscapeWithAllItems, Villager.Gloamwell, null)]
    public void TheFairiesSpeakOfADefeatButNotOfEveryEnd(DungeonResultType end, int dungeonId, string? help)
    {
        using var host = Start();
        host.Settle();

        host.ComeHome(host.Finish(dungeonId, end));

        Assert.Null(AwaitNext(host));
        Assert.Equal(help, _seen.Skip(1).SingleOrDefault());
    }

    [Fact]
    public void TheNextDayBringsAnotherGift()
    {
        using (var today = Start())
        {
            today.Settle();
        }

        using var tomorrow = Start(new TimeService([]) { Clock = new ShiftedClock(TimeSpan.FromDays(1)) });
        tomorrow.ComeHome();

        Assert.Equal("A Little Something", AwaitNext(tomorrow));
    }

    private GameHost Start(TimeService? time = null) => new(_folder.Path, Device.Keyboard, time);

    /// <summary>Notes the helps that have played, and names the window that follows them; null when the greeting is over.</summary>
    private string? AwaitNext(GameHost host)
    {
        host.StepUntil(() => host.IsVillageFree || host.Windows.Length > 0);
        host.Loop.Step(20);
        _seen.AddRange(Helps.Where(id => host.Game.ReadDramaModel.IsRead(DramaCategory.Help, id, null)).Select(static id => $"{id}").Except(_seen).ToArray());
        return host.Windows.SingleOrDefault() switch
        {
            null => null,
            OneTimeGiftItemDialogModel gift => gift.Name,
            ImageDialogModel image => image.Description,
            var other => other.ToString(),
        };
    }
}
