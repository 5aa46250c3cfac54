using System.Numerics;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.Pages.Ranch;
using Quarn;
using Terms = Pelvane.Gloamvale.TermDefinition.FavoriteMonstersDialog;
using Words = Pelvane.Gloamvale.TermDefinition.Common;

namespace Gloamvale.Play.Tests.Shops;

public sealed class RanchTests
{
    [Theory]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Keyboard)]
    [InlineData(Device.Gamepad)]
    public void AMonsterThatWasTamedInARunLivesOnTheRanch(Device device)
    {
        using var home = new Household(device);
        var (hands, gallery) = (home.Hands, home.Game.GalleryModel);
        var beast = GetTamable(home).First(static enemy => enemy.Type == EnemyType.Beast);
        TameInARun(home, beast);
        gallery.UpdateFavoriteMonsters([]);

        hands.Choose(TermDefinition.HomePage.Ranch);
        Assert.Equal(RanchEnemyType.Beast, AwaitRanch(home));
        hands.Press($"Button (Enemy_{beast.Id:D2})", Key.Enter, GamepadButtons.South);
        hands.Await(beast.Description);
        hands.Close();
        home.Settle();

        hands.Use(Terms.Edit, Key.B, GamepadButtons.North);
        hands.Await(Terms.DeregistrationButtonLabel);
        hands.Press(nameof(FavoriteMonstersContent), Key.Enter, GamepadButtons.South);
        hands.Use(Words.Decide, Key.M, GamepadButtons.Start);
        Assert.Equal(RanchEnemyType.Favorite, AwaitRanch(home));
        Assert.Equal([gallery.FindGalleryMasterEnemy(beast.Id)!.Id], gallery.FavoriteMonsters);
        Assert.Single(FindMonsters(home));

        hands.Use(TermDefinition.EnemyType.Beast, Key.Right, GamepadButtons.Right);
        Assert.Equal(RanchEnemyType.Beast, AwaitRanch(home));
        hands.Use(Terms.Title, Key.Left, GamepadButtons.Left);
        Assert.Equal(RanchEnemyType.Favorite, AwaitRanch(home));

        hands.Use(Words.Back, Key.C, GamepadButtons.East);
        home.Host.AwaitPage<HomePage>();
        Assert.Null(home.Host.Loop.World.Find("Images/Background/Ranch"));
    }

    [Fact]
    public void EveryMonsterHasOneTabAndWandersOnTheCellsOnly()
    {
        using var home = new Household();
        TameAll(home);
        var cells = RanchPageCharacter.Nodes.Select(static node => node.ToVector(RanchPageCharacter.StartPosition)).ToArray();
        List<string> seen = [];
        foreach (var type in Enum.GetValues<RanchEnemyType>().Except([RanchEnemyType.Favorite]))
        {
            home.Host.GoTo<RanchPage>(PageGroupNames.RanchKey, new RanchGroupModel(home.Game, type));
            var monsters = FindMonsters(home);
            seen.AddRange(monsters.Select(static monster => monster.Object.Name));
            HashSet<Vector2> places = [];
            for (var second = 0; second < 20; second++)
            {
                home.Host.Loop.Step(60);
                places.UnionWith(monsters.Select(static monster => monster.Place));
            }

            Assert.True(places.Count > monsters.Length, $"Nobody of the kind {type} has moved.");
            Assert.All(places, place => Assert.InRange(cells.Min(cell => Vector2.Distance(cell, place)), 0, 45));
        }

        Assert.Equal(GetTamable(home).Select(static enemy => $"Button (Enemy_{enemy.Id:D2})").Order(), seen.Order());
    }

    [Fact]
    public void QuickClicksOpenOnePageAndEscapeLeavesStepByStep()
    {
        using var home = new Household();
        TameAll(home);
        home.Host.GoTo<RanchPage>(PageGroupNames.RanchKey, new RanchGroupModel(home.Game, RanchEnemyType.Beast));

        foreach (var monster in FindMonsters(home))
        {
            monster.OnSubmit();
        }

        home.Host.Loop.Step(120);
        Assert.Equal(1, home.OpenWindows);

        home.Player.Press(Key.Escape);
        AwaitRanch(home);
        Assert.Equal(0, home.OpenWindows);
        home.Player.Press(Key.Escape);
        home.Host.AwaitPage<HomePage>();
    }

    [Fact]
    public void FavouritesHaveALimitAndAreStoredOnlyByDeciding()
    {
        using var home = new Household();
        TameAll(home);
        var (gallery, limit) = (home.Game.GalleryModel, home.Game.Masters.GallerySettingMaster.FavoriteMaxCount);
        int[] favourites = [.. gallery.GetAllTamedEnemies().Skip(1).Take(limit).Select(static enemy => enemy.GalleryMasterId)];
        gallery.UpdateFavoriteMonsters(favourites);

        var answer = home.Show<bool>(home.Dialogs.CreateFavoriteMonsters());
        home.Hands.Press(nameof(FavoriteMonstersContent), default, default);
        home.Host.Await(string.Format(TermDefinition.EnemyGalleryDetailDialog.FavoriteLimitFormat, limit));
        home.Click(Words.Close, Terms.DeregistrationButtonLabel, $"0/{limit}", Words.Close);
        Assert.False(home.Answer(answer));
        Assert.Equal(favourites, gallery.FavoriteMonsters);

        answer = home.Show<bool>(home.Dialogs.CreateFavoriteMonsters());
        home.Click(Terms.DeregistrationButtonLabel, Words.Decide);
        Assert.True(home.Answer(answer));
        Assert.Empty(gallery.FavoriteMonsters);
    }

    [Theory]
    [InlineData(Key.B, 1)]
    [InlineData(Key.Right, 1)]
    [InlineData(Key.Escape, 0)]
    public void WhileAMonsterFlinchesOnlyTheBackKeyCounts(Key key, int windows)
    {
        using var home = new Household(Device.Keyboard);
        TameAll(home);
        home.Hands.Choose(TermDefinition.HomePage.Ranch);
        AwaitRanch(home);

        home.Player.Press(Key.Enter);
        home.Player.Press(key);
        home.Host.Loop.Step(120);

        Assert.Empty(home.FindAll<FavoriteMonstersDialog>());
        Assert.Equal(windows, home.FindAll<EnemyGalleryDetailDialog>().Length);
    }

    [Fact]
    public void ATabCanBePassedBeforeItIsSeen()
    {
        using var home = new Household(Device.Keyboard);
        home.Host.GoTo<RanchPage>(PageGroupNames.RanchKey);
        Assert.Equal(RanchEnemyType.Favorite, AwaitRanch(home));

        home.Player.Press(Key.Right);
        home.Host.StepUntil(() => home.Host.Scene.GroupNavigator.CurrentPage is RanchPage { DataContext: RanchPageModel { RanchEnemyType: RanchEnemyType.Beast } });
        home.Player.Press(Key.Right);

        home.Settle();
        Assert.Equal(RanchEnemyType.DemiHuman, AwaitRanch(home));
    }

    private static void TameAll(Household home)
    {
        var gallery = home.Game.GalleryModel;
        gallery.AddGalleryAchievements([.. GetTamable(home).Select(enemy => gallery.CreateGalleryAchievementEnemy(enemy.Id, 1, 0, isTamed: true)!)]);
    }

    private static IEnumerable<EnemyMaster> GetTamable(Household home) =>
        home.Game.Masters.Gallerys.OfType<GalleryMasterEnemy>().Select(static entry => entry.EnemyMasters.First()!).Where(static enemy => !enemy.IsBoss);

    private static FigureButton[] FindMonsters(Household home) => [.. home.FindAll<FigureButton>().Where(static button => button.Object.Name != nameof(Rancher))];

    private static RanchEnemyType AwaitRanch(Household home)
    {
        home.Settle();
        var page = home.Host.AwaitPage<RanchPage>();
        home.Settle();
        return ((RanchPageModel)page.DataContext!).RanchEnemyType;
    }

    private static void TameInARun(Household home, EnemyMaster enemy)
    {
        var dungeon = home.Game.Masters.Dungeons.First(static dungeon => dungeon is { IsNormal: true, IsTutorial: false });
        home.Host.GoTo<DungeonPage>(PageGroupNames.DungeonKey, new DungeonGroupModel(home.Game, dungeon.Id, home.HeroId, 1, 1));
        home.CloseWindowsUntil(() => home.Host.Loop.World.Find<MainSystem>()?.GameState == GameState.WaitInput);
        var run = home.Host.Loop.World.Find<MainSystem>()!;
        run.IncreaseEnemyKilledCount(enemy.Id);
        run.TrySetTamed(enemy.Id);
        home.Hands.OpenMenu();
        home.Hands.Choose(TermDefinition.DungeonMenuDialog.GiveUp);
        home.Hands.Await(Words.Ok);
        home.Click(Words.Ok, Words.Ok);
        home.AwaitHome();
    }
}
