using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Dungeon;
using Quarn;
using Words = Pelvane.Gloamvale.TermDefinition.Common;

namespace Gloamvale.Play.Tests.Shops;

public sealed class ExpeditionTests
{
    private static string FinishNow => TermDefinition.ExpeditionProgressDialog.Complete;

    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Keyboard)]
    [InlineData(Device.Gamepad)]
    public void AnExpeditionGoesOnWhileTheProgramIsClosed(Device device)
    {
        using var home = new Household(device);
        SendOut(home);
        home.Hands.Close();

        home.Restart(new ShiftedClock(TimeSpan.FromHours(1)));
        var finds = CountFinds(home);
        home.Hands.Choose(TermDefinition.HomePage.Expedition);
        home.Host.Await(TermDefinition.ExpeditionResultDialog.Title);
        home.Hands.Use(Words.Close, Key.X, GamepadButtons.South);
        home.Host.StepUntil(() => home.OpenWindows == 0);
        home.AwaitHome();
        Assert.Equal(finds + 1, CountFinds(home));

        home.Restart();
        Assert.Equal(finds + 1, CountFinds(home));
        Assert.Null(home.Game.ExpeditionModel.CurrentExpedition.Item);
    }

    [Fact]
    public void EndingAtOnceWorksUntilTheDaysCountIsUsedAlsoWhenTheSceneIsCutShort()
    {
        using var home = new Household();
        var (limit, finds) = (home.Game.Masters.ExpeditionSettingMaster.CompleteInstantlyLimit, CountFinds(home));
        for (var i = 0; i < limit; i++)
        {
            SendOut(home);
            home.Click(FinishNow);
            home.Host.AwaitPage<DungeonPage>();
            home.Restart();
        }

        SendOut(home);
        home.Click(FinishNow);

        home.Host.Await(TermDefinition.HomePage.CompleteInstantlyAvailableLimit);
        Assert.Equal(finds + limit, CountFinds(home));
        Assert.NotNull(home.Game.ExpeditionModel.CurrentExpedition.Item);
    }

    [Fact]
    public void OnlyDecidingOnAnOpenExpeditionClosesTheList()
    {
        using var home = new Household();
        var list = home.Dialogs.CreateExpeditionSelection();
        var (open, locked) = (list.ContentModels.First(static row => !row.IsLocked).Master, list.ContentModels.First(static row => row.IsLocked).Master);
        var answer = home.Show<ExpeditionMaster>(list);

        home.Click(locked.Name);
        Assert.Contains(locked.UnlockMessage, home.Player.Texts);
        home.Click(Words.Close, open.Name);
        Assert.Contains(TermDefinition.ExpeditionDetailDialog.NoTicketsRequired, home.Player.Texts);
        home.Click(TermDefinition.RewardListDialog.Title);
        Assert.Contains(open.Rewards.Min(new ItemLotteryItemComparer())!.ItemMaster!.Name, home.Player.Texts);
        home.Click(Words.Close, Words.Back);
        Assert.Equal(1, home.OpenWindows);
        home.Click(open.Name, Words.Decide);

        Assert.Equal(open, home.Answer(answer));
    }

    [Fact]
    public void TheChancesThatThePlayerReadsAddUp()
    {
        using var home = new Household();

        Assert.All(home.Game.Masters.Expeditions, static expedition =>
        {
            Assert.Equal(10_000, expedition.Rewards.Sum(static reward => reward.Probability));
            Assert.Equal(expedition.JustOnceItemLotteryTable?.Probability, expedition.JustOnceItemLotteryTable?.Rewards.Sum(static reward => reward.Probability));
        });
    }

    [Fact]
    public void AnExpeditionThatComesHomeBeforeThePlayersEyesCanNotBeHurried()
    {
        using var home = new Household(Device.Keyboard);
        var master = home.Game.Masters.Expeditions.First();
        var expedition = home.Game.ExpeditionModel.StartExpedition(master.Id, new ExpeditionCharacter(home.HeroId, ExpeditionCharacterType.Player))!;
        var answer = home.Show<bool>(home.Dialogs.CreateExpeditionProgress(expedition));
        home.Host.Await(FinishNow);

        expedition.StartDateTime -= TimeSpan.FromMinutes(master.Minutes + 1);
        home.Host.StepUntil(() => !home.Player.Texts.Contains(FinishNow));
        home.Player.Press(Key.Enter);

        Assert.False(home.Answer(answer));
    }

    private static void SendOut(Household home)
    {
        home.Hands.Choose(TermDefinition.HomePage.Expedition);
        home.Hands.Choose(home.Game.Masters.Expeditions.First().Name);
        home.Hands.Use(Words.Decide, Key.X, GamepadButtons.South);
        home.Hands.Await(TermDefinition.ExpeditionProgressDialog.Description);

        // One press too many doesn't take the shortcut.
        home.Hands.Use(FinishNow, Key.X, GamepadButtons.South);
        home.Host.Loop.Step(60);
        Assert.NotNull(home.Game.ExpeditionModel.CurrentExpedition.Item);
    }

    /// <summary>A find is a thing in the storehouse or, now and then, a hat.</summary>
    private static int CountFinds(Household home) => home.Storehouse.Length + home.Items.GetHeadgearItemsForAllCharacters().DistinctBy(static hat => hat.Id).Count();
}
