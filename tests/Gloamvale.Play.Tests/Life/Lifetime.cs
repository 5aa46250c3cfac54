using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Game;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.Pages.Startup;
using Quarn;

namespace Gloamvale.Play.Tests.Life;

/// <summary>One player at the keyboard, over many starts of the program. He reads whatever he is shown, and remembers it.</summary>
internal sealed class Lifetime : IDisposable
{
    private const int Seed = 7;
    private const int MostTurns = 2000;

    private readonly DataFolder _folder = new();

    public Lifetime() => Host = Start();

    /// <summary>The life begins in the past, so that time can go by until the present.</summary>
    public ShiftedClock Clock { get; } = new(TimeSpan.FromHours(-1));

    public GameHost Host { get; private set; }

    public GameModel Game => Host.Game;

    public Hands Hands => Host.Hands;

    public Champion Champion => new(Host.Run!, Host.Player);

    /// <summary>The texts of the scenes and windows that he has read on through.</summary>
    public HashSet<string> Read { get; } = [];

    /// <summary>The models of those windows.</summary>
    public HashSet<object> Windows { get; } = [];

    public bool IsHome => Host.IsVillageFree && !Host.Scene.LoadingIndicator.IsLoading;

    private bool IsHisTurn => Host.Run?.GameState == GameState.WaitInput && !Host.Scene.DialogManager.IsShowing && !IsInScene;

    private bool IsInScene => Host.Loop.World.Find<DramaView>() is not null;

    /// <summary>Ends the program, starts it again and presses Start. Nothing that he owns or has reached may have changed.</summary>
    public void Restart()
    {
        var before = DescribeProgress();
        Host.Dispose();
        Host = Start();
        Host.AwaitPage<StartupTitlePage>();
        Assert.Equal(before, DescribeProgress());
        Host.PressStart();
    }

    /// <summary>Turns the pages of scenes, says yes to questions and closes other windows, until something has happened.</summary>
    public void ReadOn(Func<bool> isDone) => Host.StepUntil(() =>
    {
        if (isDone())
        {
            return true;
        }

        if (IsInScene)
        {
            Read.UnionWith(Host.Player.Texts);
            Host.Player.Press(Key.Enter);
        }
        else if (Host.Scene.DialogManager.CurrentDialog is { IsLoaded: true, IsClosed: false } window)
        {
            Read.UnionWith(Host.Player.Texts);
            Windows.Add(window.DataContext!);

            // The back key would cut the credits short.
            if (window is not CreditTitleDialog)
            {
                Host.Player.Press(window is CommonDialog ? Key.Enter : Key.C);
            }
        }

        return false;
    });

    /// <summary>Waits for a scene, and reads it to its end.</summary>
    public void ReadScene()
    {
        ReadOn(() => IsInScene);
        ReadOn(() => !IsInScene);
    }

    public void ComeHome() => ReadOn(() => IsHome);

    public MainSystem AwaitTurn()
    {
        ReadOn(() => IsHisTurn);
        return Host.Run!;
    }

    /// <summary>Plays turn after turn, until something has happened or he is back in the village.</summary>
    public void Play(Action act, Func<bool>? isDone = null)
    {
        for (var turn = 0; ; turn++)
        {
            ReadOn(() => IsHisTurn || IsHome || isDone?.Invoke() is true);
            if (IsHome || isDone?.Invoke() is true)
            {
                return;
            }

            Assert.True(turn < MostTurns, $"The hero is stuck on floor {Host.Run!.FloorNumber}. {Host.Player}");
            act();
            Host.Loop.Step();
        }
    }

    /// <summary>Chooses a button or a row, once the fairies have said what they have to say about the list.</summary>
    public void Choose(string row)
    {
        ReadOn(() => !IsInScene);
        Hands.Choose(row);
    }

    public void Dispose()
    {
        Host.Dispose();
        _folder.Dispose();
    }

    private GameHost Start() => new(_folder.Path, Device.Keyboard, new TimeService([]) { Clock = Clock }, showsScenes: true, seed: Seed);

    private string[] DescribeProgress()
    {
        var (items, dungeons) = (Game.ItemModel, Game.DungeonModel);
        return
        [
            $"{items.Gold.Item} gold, {items.Medal.Item} medals, {Game.ExpeditionModel.ExpeditionTicket} tickets",
            $"{Game.GalleryModel.GetGalleryCurrentCount()} in the gallery, {Game.GalleryModel.GetTamedCount()} tamed, trophy: {Game.HomeModel.IsAcquiredTrophy.Item}",
            $"On expedition {Game.ExpeditionModel.CurrentExpedition.Item?.ExpeditionMasterId}",
            .. items.BaggageItems.Items.Select(static item => $"{item.GetDisplayName()} in the bag"),
            .. items.StorehouseItems.Items.Select(static item => $"{item.GetDisplayName()} in the storehouse"),
            .. items.GetHeadgearItemsForAllCharacters().Select(static hat => hat.Name),
            .. Game.Masters.Characters.Select(hero => $"{hero.Name} is there: {Game.CharacterModel.IsUnlocked(hero.Id)}"),
            .. Game.Masters.Dungeons.Select(dungeon =>
                $"{dungeon.DungeonName}: open {dungeons.IsUnlocked(dungeon.Id)}, {dungeons.GetTotalPlayCount(dungeon.Id)} runs, {dungeons.GetAchievedCount(dungeon.Id)} won"),
        ];
    }
}
