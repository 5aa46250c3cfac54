using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.Pages.Ranch;
using Pelvane.Gloamvale.ResourceModel;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests.Village;

public sealed class ButtonTests : IDisposable
{
    private readonly DataFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void EveryButtonClickedTwiceOpensOneWindow(int framesBetween)
    {
        using var host = Start(Device.Mouse);
        foreach (var name in (string[])["Dungeon", "Items", "Expedition", "Shop", "Memories", "Fairy", "Boost", "Character", "Medals", "Options"])
        {
            var bounds = host.Loop.World.Find(name)!.RectTransform.WorldBounds;
            host.Player.Click(bounds.Center);
            host.Loop.Step(framesBetween);
            host.Player.Click(bounds.Center);
            host.StepUntil(() => host.Windows.Length > 0);
            host.Loop.Step(60);
            Assert.True(host.Windows.Length == 1, $"{name} opened {host.Windows.Length} windows.");

            host.Player.Press(Key.Escape);
            host.AwaitVillage();
            host.Loop.Step(30);
            Assert.Empty(host.Windows);
        }

        Assert.Single(host.Game.ItemModel.BaggageItems.Items);
    }

    [Fact]
    public void PlacesInThePictureOpenWhatTheirTilesOpen()
    {
        using var host = Start(Device.Mouse);
        foreach (var (place, tile) in ((string, string)[])[("Gate", "Dungeon"), ("House", "Items"), ("Balloon", "Expedition"), ("Stall", "Shop"), ("Monument", "Memories")])
        {
            Assert.Equal(Open(tile), Open("Places/" + place));
        }

        Type Open(string path)
        {
            // Near the upper edge, where nobody walks in front of it.
            var bounds = host.Loop.World.Find("HomeView")!.Transform.Find(path)!.Object.RectTransform.WorldBounds;
            host.Player.Click(bounds.Center with { Y = bounds.Top - 20 });
            host.StepUntil(() => host.Windows.Length > 0);
            host.Loop.Step(30);
            var window = host.Windows[0].GetType();
            host.Player.Press(Key.Escape);
            host.AwaitVillage();
            return window;
        }
    }

    [Theory]
    [InlineData(Device.Keyboard)]
    [InlineData(Device.Gamepad)]
    public void ArrowsGoRoundTheButtonsPastTheLockedTrophy(Device device)
    {
        using var host = Start(device);
        Assert.Equal(["Items", "Expedition", "Shop", "Memories", "Fairy", "Ranch", "Dungeon"], Enumerable.Range(0, 7).Select(_ => Press(Key.Right, GamepadButtons.Right)));
        Assert.Equal("Fairy", Press(Key.Up, GamepadButtons.Up));
        Assert.Equal("Expedition", Press(Key.Down, GamepadButtons.Down));
        Press(Key.Left, GamepadButtons.Left);
        Press(Key.Left, GamepadButtons.Left);

        host.Hands.Press(Key.Down, GamepadButtons.Down);
        host.Hands.Press(Key.Enter, GamepadButtons.South);
        host.AwaitPage<RanchPage>();

        string Press(Key key, GamepadButtons button)
        {
            host.Hands.Press(key, button);
            return host.Loop.World.Events.Selected!.Name;
        }
    }

    [Fact]
    public void TheBoostIsSwitchedOnlyByAYesAndWarnsWhereItIsOfNoUse()
    {
        using var host = Start(Device.Keyboard);
        var boost = host.Game.HomeModel.IsBoosting;
        Answer(host, Key.Digit2, TermDefinition.ExpBoostDialog.Free, Key.C);
        host.AwaitVillage();
        Assert.NotEqual(true, boost.Item);

        Answer(host, Key.Digit2, TermDefinition.ExpBoostDialog.Free, Key.B);
        Answer(host, null, TermDefinition.HomeView.BoostStart, Key.Enter);
        host.AwaitVillage();
        Assert.True(boost.Item);

        host.Hands.Press(Key.Enter, default);
        host.Hands.Choose("The Witch's Homework");
        Answer(host, null, TermDefinition.Common.Confirmation, Key.X);
        host.StepUntil(() => host.Player.Texts.Any(static text => text.Contains("Go anyway?", StringComparison.Ordinal)));
        host.Loop.Step(20);
        host.Hands.Press(Key.C, default);
        host.AwaitWindow<DungeonSelectionDialogModel>();
        host.Hands.Close();
        host.AwaitVillage();

        Answer(host, Key.Digit2, TermDefinition.HomeView.ConfirmRemoveBoost, Key.Enter);
        host.Await(TermDefinition.HomeView.BoostEnd);
        Assert.False(boost.Item);
    }

    [Fact]
    public void TheFairyKeepsHerBreadWhileTheBagIsFull()
    {
        using var host = Start(Device.Mouse);
        var items = host.Game.ItemModel;
        items.ResetBaggageItem(CreatePotions(host.Game, host.Game.CharacterModel.GetBaggageCapacity(1)));

        host.Player.Click("Fairy");

        host.StepUntil(() => host.Player.Texts.Any(static text => text.StartsWith("Your bag is full.", StringComparison.Ordinal)));
        Assert.True(items.CanAcquisitionBread);
    }

    [Theory]
    [InlineData("Fairy", 0)]
    [InlineData("Rancher", 0)]
    [InlineData("Dungeon", 1)]
    [InlineData("Shop", 1)]
    public void WhoeverTapsThroughWordsAsksForNoMore(string name, int windows)
    {
        using var host = Start(Device.Keyboard);
        host.Game.ItemModel.AddBread(1);
        if (name == "Rancher")
        {
            host.GoTo<RanchPage>(PageGroupNames.RanchKey);
            host.Loop.Step(20);
        }

        AssetBundleAssetLoader.Add(DramaView.Template);
        host.Loop.World.Find(name)!.GetComponent<Button>()!.Select();
        host.Player.Press(Key.X, 3);
        host.StepUntil(IsTalking);
        while (IsTalking())
        {
            host.Player.Press(Key.X, 3);
            host.Loop.Step(8);
        }

        host.Player.Press(Key.X, 3);
        host.Loop.Step(8);
        Assert.Equal((false, windows), (IsTalking(), host.Windows.Length));

        host.Loop.Step(20);
        host.Player.Press(Key.X, 3);
        host.Loop.Step(8);
        Assert.True(IsTalking() || host.Windows.Length > windows);

        bool IsTalking() => host.Loop.World.Find<DramaView>() is not null;
    }

    [Fact]
    public void AnExpeditionShowsItsTimeOnTheButtonAndCanBeCalledHomeAtOnce()
    {
        using var host = Start(Device.Mouse);
        var expeditions = host.Game.ExpeditionModel;
        expeditions.StartExpedition(1, new ExpeditionCharacter { CharacterMasterId = 1, CharacterType = ExpeditionCharacterType.Npc2 });
        var tag = host.Loop.World.Find("Expedition")!.Transform.Find("Time/Tag")!.Object;
        host.StepUntil(() => tag.ActiveInHierarchy);

        host.Player.Click("Expedition");
        host.AwaitWindow<ExpeditionProgressDialogModel>();
        host.Loop.Step(90);
        host.Player.Click(TermDefinition.ExpeditionProgressDialog.Complete);

        var page = host.AwaitPage<DungeonPage>();
        Assert.Equal(DungeonGroupModel.ExecMode.Expedition, ((DungeonPageModel)page.DataContext!).GroupModel.Mode);
        Assert.Null(expeditions.CurrentExpedition.Item);
        Assert.Equal(2, expeditions.GetCompleteInstantlyRemainingCount());
    }

    [Fact]
    public void WithoutTicketsTheListComesBackAndWithoutRoomItStaysShut()
    {
        using var host = Start(Device.Mouse);
        var (game, master) = (host.Game, host.Game.Masters.Expeditions.First(static master => master.RequiredTicketCount > 1));
        host.Finish(Villager.Gloamwell);

        host.Player.Click("Expedition");
        host.Hands.Choose(master.Name);
        host.AwaitWindow<ExpeditionDetailDialogModel>();
        host.Player.Press(Key.X);
        host.AwaitWindow<CommonDialogModel>();
        host.Player.Click(TermDefinition.PurchaseDialog.BuyGoldButtonLabel);
        host.AwaitWindow<TicketShopDialogModel>();
        host.Hands.Close();
        host.AwaitWindow<ExpeditionSelectionDialogModel>();
        host.Hands.Close();
        host.AwaitVillage();
        Assert.Null(game.ExpeditionModel.CurrentExpedition.Item);

        game.ItemModel.ResetStorehouseItem(CreatePotions(game, game.ItemModel.StorehouseCapacity));
        host.Player.Click("Expedition");
        host.Hands.Choose(TermDefinition.DungeonConfirmationDialog.SortItems);
        host.AwaitWindow<HomeItemSelectionDialogModel>();
    }

    [Fact]
    public void TheTrophyRollsTheCreditsUntilTheyWereSeenToTheirEnd()
    {
        using (var first = Start(Device.Mouse))
        {
            first.Game.HomeModel.SetAcquireTrophy();
            first.Game.ProductModel.PurchaseWithMedal(first.Game.Masters.GetProduct(7094)!);
            first.Player.Click("Trophy");
            first.AwaitWindow<CreditTitleDialogModel>();
        }

        using var host = Start(Device.Mouse);
        host.Player.Click("Trophy");
        host.AwaitWindow<CreditTitleDialogModel>();
        Time.TimeScale = 20;
        host.AwaitVillage();
        Time.TimeScale = 1;
        Assert.Equal("Dungeon", host.Loop.World.Events.Selected!.Name);

        host.Player.Click("Trophy");
        host.Loop.Step(3 * Time.StepsPerSecond);
        Assert.Empty(host.Windows);
        Assert.True(host.IsVillageFree);
        Assert.Same(Musics.BgmHome, host.Loop.World.Find<HomeView>()!.GetCurrentBgm());
    }

    [Fact]
    public void APuzzleIsEnteredByTheFirstHeroWhoeverIsAtHomeAlsoAfterTheBackKey()
    {
        using var host = Start(Device.Keyboard);
        host.Game.CharacterModel.UnlockCharacter(2);
        host.Game.CharacterModel.SetLatestSelectedCharacterId(2);
        host.Player.Press(Key.Escape);

        host.Hands.Press(Key.Enter, default);
        host.Hands.Choose("The Witch's Homework");
        Answer(host, null, TermDefinition.Common.Confirmation, Key.X);
        host.AwaitWindow<PuzzleFloorSelectionDialogModel>();
        host.Hands.Press(Key.Enter, default);
        Answer(host, null, TermDefinition.Common.Ok, Key.X);

        var run = ((DungeonPageModel)host.AwaitPage<DungeonPage>().DataContext!).GroupModel;
        Assert.Equal((4, 1), (run.SelectedDungeonMasterId, run.SelectedCharacterMasterId));
    }

    [Theory]
    [InlineData(new[] { 3, 1 }, 1)]
    [InlineData(new[] { 4, 3 }, 3)]
    [InlineData(new[] { 4 }, null)]
    public void OnlyAnUnlockedHeroWhomTheDungeonAdmitsSetsOut(int[] admitted, int? hero)
    {
        using var host = Start(Device.Keyboard);
        var dungeon = host.Game.Masters.GetDungeon(Villager.Gloamwell)!;
        dungeon.ApprovedCharacterIds = admitted;
        host.Game.CharacterModel.UnlockCharacter(3);

        host.Hands.Press(Key.Enter, default);
        host.Hands.Choose(dungeon.DungeonName);
        Answer(host, null, TermDefinition.Common.Confirmation, Key.X);

        if (hero is null)
        {
            host.Await(TermDefinition.CharacterSelectionDialog.ThereAreNoSelectableCharacters);
            return;
        }

        host.AwaitWindow<DungeonConfirmationDialogModel>();
        host.Hands.Press(Key.B, default);
        Assert.Equal(hero, ((DungeonPageModel)host.AwaitPage<DungeonPage>().DataContext!).GroupModel.SelectedCharacterMasterId);
    }

    [Fact]
    public void TheShopLeadsOnToTheBagAndToTheMedalsAndBack()
    {
        using var host = Start(Device.Keyboard);
        host.Hands.Choose(TermDefinition.HomePage.Shop);
        Answer(host, null, TermDefinition.ShopDialog.Sell, Key.B);
        Assert.Equal(ItemStorageType.Baggage, host.AwaitWindow<HomeItemSelectionDialogModel>().SelectionType);
        host.Hands.Close();
        host.AwaitVillage();

        host.Hands.Press(Key.Enter, default);
        Answer(host, null, TermDefinition.MedalShopDialog.Title, Key.V);
        host.AwaitWindow<MedalShopDialogModel>();
        host.Hands.Press(Key.B, default);
        host.AwaitWindow<MedalDetailDialogModel>();
        host.Click(TermDefinition.MedalDetailDialog.GotoShop);
        host.AwaitWindow<MedalShopDialogModel>();
        host.Hands.Close();
        host.AwaitVillage();
    }

    [Fact]
    public void AnArrowWaitsForTheWindowThatFollowsAnotherAndForTheVillage()
    {
        using var host = Start(Device.Keyboard);
        host.Hands.Choose(TermDefinition.HomePage.Shop);
        host.AwaitWindow<ShopDialogModel>();

        host.Player.Play("+V 3 +Down 3 -V 3 -Down 30");
        var hats = host.AwaitWindow<MedalShopDialogModel>().ContentModels;
        Assert.Same(hats[1], host.Loop.World.Events.Selected?.GetComponent<MedalShopContent>()?.DataContext);

        host.Player.Play("+Escape 3 -Escape 3 +Right 3 -Right 30");
        Assert.Equal("Memories", host.Loop.World.Events.Selected?.Name);
    }

    [Fact]
    public void ThePlayRecordOpensOneLadderForEachKey()
    {
        using var host = Start(Device.Keyboard);
        host.Player.Click("Memories");
        host.Hands.Choose(TermDefinition.MemoriesDialog.BattleRecord);
        var settings = host.Game.Masters.GallerySettingMaster;
        foreach (var (key, ladder) in new[] { (Key.V, settings.RanchRewards!), (Key.Enter, settings.GalleryRewards!) })
        {
            host.AwaitWindow<PlayRecordDialogModel>();
            host.Hands.Press(key, default);
            var steps = host.AwaitWindow<GalleryRewardSelectionDialogModel>().RewardContentModels;
            Assert.Equal(ladder.Select(static step => step.Count), steps.Select(static step => step.RequiredCount));
            host.Hands.Press(Key.C, default);
            host.StepUntil(() => host.Windows.Length == 1);
        }
    }

    private static IEnumerable<Item> CreatePotions(GameModel game, int count)
    {
        var potion = game.Masters.Items.First(static item => item.Type == ItemCategoryType.Potion);
        return Enumerable.Range(100, count).Select(id => new Item(id, potion.Id, 0, null, false));
    }

    private static void Answer(GameHost host, Key? opener, string text, Key answer)
    {
        if (opener is { } key)
        {
            host.Hands.Press(key, default);
        }

        host.Await(text);
        host.Hands.Press(answer, default);
    }

    private GameHost Start(Device device)
    {
        var host = new GameHost(_folder.Path, device);
        host.Settle();
        return host;
    }
}
