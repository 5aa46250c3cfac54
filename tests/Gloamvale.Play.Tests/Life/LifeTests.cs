/*
 * Plays one save from an empty folder to the last dungeon, as a single test whose steps build on
 * each other. Every step acts through the shared Lifetime, which presses the keys, collects the
 * texts and windows that were read, and can restart the program on the same data folder. The steps
 * then check the game's model, or what has been read so far. Their order matters: each dungeon is
 * opened by earlier wins, and the collected texts and windows are never cleared between steps.
 */
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.Pages.Ranch;
using Pelvane.Gloamvale.Pages.Startup;
using Quarn;
using Words = Pelvane.Gloamvale.TermDefinition.Common;

namespace Gloamvale.Play.Tests.Life;

/// <summary>The whole game, through its own screens. Only what <see cref="Champion"/> does on a floor is beyond a player.</summary>
public sealed class LifeTests : IDisposable
{
    /// <summary>
    /// A character's id, while the four constants after it are ids of dungeons.
    /// </summary>
    private const int Pebble = 2;
    private const int Soup = 3;
    private const int Homework = 4;
    private const int WellBeneath = 5;
    private const int LostAndFound = 7;

    /// <summary>
    /// Owns the data folder, and so outlives each single start of the program.
    /// </summary>
    private readonly Lifetime _life = new();

    /// <summary>
    /// Looked up anew on each use, because a restart replaces the host. A host, game or run kept in
    /// a local would belong to the closed program.
    /// </summary>
    private GameHost Host => _life.Host;

    private GameModel Game => _life.Game;

    private ItemModel Items => Game.ItemModel;

    /// <summary>
    /// A copy of the names at this moment, so that a bag taken before a purchase can be compared
    /// with the one after it.
    /// </summary>
    private string[] Bag => [.. Items.BaggageItems.Items.Select(static item => item.ItemMaster!.Name)];

    /// <summary>
    /// Keeps the order of the dungeon list, which the assertions on it compare as well.
    /// </summary>
    private int[] OpenDungeons => [.. Game.DungeonModel.DungeonItems.Where(static dungeon => dungeon.IsUnlocked).Select(static dungeon => dungeon.Id)];

    public void Dispose() => _life.Dispose();

    [Fact]
    public void FromAnEmptyFolderToTheCredits()
    {
        Begin();
        Shop();
        SendAnExpeditionAndWelcomeItBack();
        FallInTheGloamwell();
        ClearTheGloamwell();
        VisitTheRanch();
        CarryTheSoupAsPebble();
        Clear(Homework);
        Clear(WellBeneath);
        // Levee is the one that the last three wins have added. LostAndFound stays closed until
        // the trophy is won.
        Assert.Equal([Villager.Gloamwell, Soup, Homework, WellBeneath, Villager.Levee], OpenDungeons);
        WinTheTrophy();
        WatchTheCredits();
        Clear(LostAndFound);
        AssertRead(DramaCategory.Boss);

        _life.Restart();
        _life.ComeHome();
        // Exactly one win each, read back after a restart. The lost run in the Gloamwell must not
        // count, and no step may win a dungeon twice.
        Assert.All(Game.Masters.Dungeons, dungeon => Assert.Equal(1, Game.DungeonModel.GetAchievedCount(dungeon.Id)));
    }

    /// <summary>
    /// Sums up a run as text, so that it can be compared across a restart, when the run is another
    /// object.
    /// </summary>
    private static string Describe(MainSystem run) =>
        $"Floor {run.FloorNumber}, {run.Player.Loc}, {run.Player.Hp} HP, {string.Join(", ", run.Player.Items.Select(static item => item.TrueName))}";

    /// <summary>The tutorial is walked step by step by the ordinary bot, without shortcuts.</summary>
    private void Begin()
    {
        Host.PressStart();
        _life.Hands.Choose("English");
        Host.Player.Press(Key.Enter);
        Assert.True(_life.AwaitTurn().IsTutorialDungeon);
        AssertRead(DramaCategory.Opening);

        // Stops in the middle of the second floor, after more than five turns there, so that the
        // restart has to bring back a run in progress rather than a fresh floor.
        _life.Play(Walk, () => Host.Run is { FloorNumber: 2, FloorTurnCount: > 5 });
        CloseTheProgramInMidRun();
        _life.Play(Walk);

        Assert.Equal([Villager.Gloamwell, Homework], OpenDungeons);
        Assert.Contains("Poppy's Travel Kit", _life.Read);
        Assert.Contains("Scroll of Home", Bag.Concat(Items.StorehouseItems.Items.Select(static item => item.ItemMaster!.Name)));

        // The bot is made anew for each turn, since the run it plays is replaced by the restart
        // between the two walks.
        void Walk() => new Bot(Host.Run!, 1).Act();
    }

    private void Shop()
    {
        var goods = Game.Masters.Shops.OfType<ShopMasterGold>().First();
        // Taken before the purchase, as the assertions below need the old gold and bag.
        var (name, gold, bag) = (goods.Item.GetDisplayName(), Items.Gold.Item, Bag);

        _life.Choose(TermDefinition.HomePage.Shop);
        _life.Choose(name);
        Confirm(TermDefinition.ShopPurchaseDialog.Purchase);
        _life.ComeHome();

        Assert.Equal(gold - goods.SellingPrice, Items.Gold.Item);
        // Both sides are sorted, because only the contents matter and not the place the new item
        // takes.
        Assert.Equal(bag.Append(name).Order(), Bag.Order());
    }

    private void SendAnExpeditionAndWelcomeItBack()
    {
        var woods = Game.Masters.Expeditions.First();
        _life.Choose(TermDefinition.HomePage.Expedition);
        _life.Choose(woods.Name);
        Confirm(Words.Decide);
        Host.Await(TermDefinition.ExpeditionProgressDialog.Description);
        _life.ComeHome();

        // The clock started an hour in the past, and the expedition was sent off then. Setting the
        // shift to zero lets that hour pass at once. The restarted program gets the same clock,
        // and finds the expedition finished.
        _life.Clock.Shift = TimeSpan.Zero;
        _life.Restart();
        _life.ComeHome();
        Host.Await(TermDefinition.HomePage.ExpeditionStatusFinished);
        // Counted before the result is opened, since reading the result is what hands over the
        // find.
        var finds = CountFinds();
        _life.Choose(TermDefinition.HomePage.Expedition);
        _life.ReadOn(() => _life.Read.Contains(TermDefinition.ExpeditionResultDialog.Title));
        Assert.Equal(finds + 1, CountFinds());
        _life.ComeHome();
        Assert.Null(Game.ExpeditionModel.CurrentExpedition.Item);

        // A find can be an item or a hat, so both are counted. A hat may be listed for several
        // characters, and counts once by its id.
        int CountFinds() => Items.StorehouseItems.Items.Count() + Items.GetHeadgearItemsForAllCharacters().DistinctBy(static hat => hat.Id).Count();
    }

    /// <summary>The hero gets up as often as that is allowed. Then the bag is lost, and nothing new is open.</summary>
    private void FallInTheGloamwell()
    {
        SetOut(Villager.Gloamwell);
        // Without a condition to stop at, this goes on until he is back in the village, through
        // every revival.
        _life.Play(() => _life.Champion.Yield());

        Assert.Equal(DungeonResultType.GameOver, FindResult(Villager.Gloamwell).ResultType);
        Assert.Empty(Bag);
        Assert.Equal([Villager.Gloamwell, Homework], OpenDungeons);
    }

    /// <summary>With two breaks: the run is suspended from its menu, and later the program is closed without a word.</summary>
    private void ClearTheGloamwell()
    {
        SetOut(Villager.Gloamwell);
        // Goes on until the capture window has been read and closed, as only then is it among the
        // windows of the life.
        _life.Play(() => _life.Champion.Tame(), () => _life.Windows.OfType<EnemyCaptureDialogModel>().Any());
        var before = Describe(_life.AwaitTurn());
        _life.Hands.OpenMenu();
        _life.Choose(TermDefinition.DungeonMenuDialog.Interupt);
        // Suspending leads back to the title, which has to be reached before the program is ended.
        _life.ReadOn(() => Host.Scene.GroupNavigator.CurrentPage is StartupTitlePage);
        _life.Restart();
        Assert.Equal(before, Describe(_life.AwaitTurn()));

        // Stops on the bottom floor before the run is won, so that the second break falls there.
        _life.Play(() => _life.Champion.Advance(), () => Host.Run is { IsBottomFloor: true });
        CloseTheProgramInMidRun();

        Finish(Villager.Gloamwell);
        Assert.Equal([Villager.Gloamwell, Soup, Homework, WellBeneath], OpenDungeons);
        Assert.Equal(["Wren", "Pebble"], Game.Masters.Characters.Where(hero => Game.CharacterModel.IsUnlocked(hero.Id)).Select(static hero => hero.Name));
    }

    private void VisitTheRanch()
    {
        // The query runs only when the texts are compared below. It gives the descriptions of the
        // monsters whose capture windows were read.
        var friends = _life.Windows.OfType<EnemyCaptureDialogModel>().Select(window => Game.Masters.GetEnemy(window.Enemy.Id)!.Description);
        _life.Choose(TermDefinition.HomePage.Ranch);
        Host.AwaitPage<RanchPage>();
        // The scene must be read to its end first, or Enter would turn its pages instead of
        // opening the gallery entry.
        _life.ReadScene();
        _life.Hands.Press(Key.Enter, default);
        Host.AwaitWindow<EnemyGalleryDetailDialogModel>();
        Assert.NotEmpty(Host.Player.Texts.Intersect(friends));
        _life.Hands.Close();
        _life.Hands.Use(Words.Back, Key.C, default);
        _life.ComeHome();
    }

    private void CarryTheSoupAsPebble()
    {
        _life.Hands.Press(Key.B, default);
        Host.Await(TermDefinition.CharacterSelectionDialog.Choosing);
        _life.Hands.Press(Key.Right, default);
        Confirm(Words.Change);
        _life.ComeHome();

        Clear(Soup);

        // Shows that the change of character lasted into the run itself.
        Assert.Equal(Pebble, FindResult(Soup).CharacterMasterId);
    }

    /// <summary>The program ends while the result is shown. The run counts once, and its prizes wait at home.</summary>
    private void WinTheTrophy()
    {
        SetOut(Villager.Levee);
        // Looks at the windows of the host, which are open now, and not at those already read. The
        // condition is checked before any key is pressed, so the result is still open when the
        // program ends.
        _life.Play(() => _life.Champion.Advance(), () => Host.Windows.OfType<AdventureResultDetailDialogModel>().Any());
        // Passes for false and for null, as the value may not be set yet.
        Assert.NotEqual(true, Game.HomeModel.IsAcquiredTrophy.Item);
        _life.Restart();
        // Plays on from whatever the restart brings back until he is home. The count of exactly
        // one shows that the win was neither lost nor doubled.
        Finish(Villager.Levee);

        Assert.True(Game.HomeModel.IsAcquiredTrophy.Item);
        Assert.Contains(TermDefinition.HomePage.AcquiredBraveHeadgear, _life.Read);
        Assert.Contains(LostAndFound, OpenDungeons);
    }

    private void WatchTheCredits()
    {
        _life.Choose(TermDefinition.ImageDialog.TitleTrophy);
        _life.ComeHome();

        // The credits are read but not closed by a key, so he gets home only once they have ended
        // by themselves.
        Assert.Single(_life.Windows.OfType<CreditTitleDialogModel>());
        Assert.Superset(new HashSet<string> { "Main Programmer", "Music Composer", "the Gloamvale team" }, _life.Read);
        AssertRead(DramaCategory.Trophy);
    }

    private void CloseTheProgramInMidRun()
    {
        var before = Describe(_life.AwaitTurn());
        _life.Restart();
        Assert.Equal(before, Describe(_life.AwaitTurn()));
    }

    private void Clear(int dungeonId)
    {
        SetOut(dungeonId);
        Finish(dungeonId);
    }

    private void SetOut(int dungeonId)
    {
        var dungeon = Game.Masters.GetDungeon(dungeonId)!;
        _life.Choose(TermDefinition.HomePage.Dungeon);
        Host.AwaitWindow<DungeonSelectionDialogModel>();
        _life.Choose(dungeon.DungeonName);
        Confirm(Words.Confirmation);
        // A puzzle dungeon asks for a floor before it starts, and here the first is taken. The
        // others have a button to decide instead.
        if (dungeon.IsPuzzle)
        {
            _life.Choose(string.Format(TermDefinition.PuzzleFloorSelectionContent.FloorNumberFormat, 1));
            Confirm(Words.Ok);
        }
        else
        {
            _life.Hands.Use(Words.Decide, Key.B, default);
        }

        Assert.Equal(1, _life.AwaitTurn().FloorNumber);
    }

    private void Finish(int dungeonId)
    {
        _life.Play(() => _life.Champion.Advance());
        // Holds only for the first win of a dungeon, so this can't be used to win one again.
        Assert.Equal(1, Game.DungeonModel.GetAchievedCount(dungeonId));
    }

    /// <summary>
    /// The windows of the whole life are searched, and Single throws unless exactly one result
    /// belongs to the dungeon. After a second finished run there, such as in the Gloamwell, this
    /// can no longer be asked.
    /// </summary>
    private AdventureResult FindResult(int dungeonId) =>
        _life.Windows.OfType<AdventureResultDetailDialogModel>().Select(static window => window.AdventureResult).Single(result => result.DungeonMasterId == dungeonId);

    private void Confirm(string label) => _life.Hands.Use(label, Key.X, default);

    /// <summary>Something was said on the screen in each scene of a kind.</summary>
    private void AssertRead(DramaCategory category) => Assert.All(Game.Masters.GetDrama((int)category)!.Dramas, scene =>
    {
        // Sections without a talking actor add no lines. One line that was read in full is enough
        // for a scene, but a scene without any lines fails.
        var lines = scene.Librettos.SelectMany(static libretto => libretto.Sections).SelectMany(static section => section.TalkActor?.Messages ?? []);
        Assert.True(lines.Any(line => _life.Read.Contains(line.Message)), $"The scene '{scene.Title}' wasn't shown.");
    });
}
