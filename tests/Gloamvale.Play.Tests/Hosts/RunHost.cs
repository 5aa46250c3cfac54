using System.Collections.Concurrent;
using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Serialization.Binary;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Game;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.ResourceModel;
using Pelvane.Gloamvale.UI;
using PvCommon;
using PvCommon.Audio;
using PvCommon.Audio.Quarn;
using PvCommon.Randoms;
using PvCommon.Storage;
using PvCommon.Support.Quarn;
using PvCommon.UI.Controls;
using Quarn;
using TaskNavigation.Navigatables.Dialogs;

namespace Gloamvale.Play.Tests;

/// <summary>The real game without a window: it plays runs and keeps its files in a folder.</summary>
internal sealed class RunHost : IDisposable
{
    public const int SaveDataVersion = MainSystem.CurrentSaveDataVersion;

    private const int MostFrames = 200_000;

    private readonly CancellationTokenSource _page = new();
    private readonly QuarnObject _interface;
    private readonly FrameworkRootElement _root;
    private readonly IDisposable _failures;
    private Exception? _failure;

    /// <param name="storage">Where the game keeps its files.</param>
    /// <param name="tables">Take the place of real ones.</param>
    public RunHost(IStorage storage, params Array[] tables)
    {
        Loop = Boot.Start();
        _failures = Application.Current.UnhandledException.Subscribe(Collect);
        RealContent.Load();
        SceneTemplates.Register();
        Config.ViewSetting(1, Screen.ReferenceSize);
        AssetBundleAssetLoader.Add(SkippedScene.Template);
        _ = new QuarnObject("Camera").AddComponent<Camera>();
        Game = new GameModel(storage, new EmptyStorage(), MessagePackSerializerFactory.Instance, new SaveCipherSettings());
        var loading = Game.LoadMastersAsync(new TestProvider(tables), MessagePackSerializerFactory.Instance);
        StepUntil(() => loading.IsCompleted);
        loading.GetAwaiter().GetResult();
        Game.LoadSyncResult();

        _interface = Canvas.Create("Interface").Object;
        _root = new QuarnObject("Root").AddComponent(new FrameworkRootElement());
        _root.SetDataBagValue("KinemoraCameraView", new QuarnObject("KinemoraCameraView").Transform);
        _root.SetDataBagValue(new DialogModelFactory(Game));
        _root.SetDataBagValue(new AdManager());
        _root.SetDataBagValue(new DramaManager(Game, new AssetManager(), new AudioPlayer(new AudioEngineQuarn(_root.Object)), null, _root.Object));
        _root.SetDataBagValue(new DialogManager(provider: new TestProvider()).Create(_interface, _interface, _page.Token, 1));
        System = MainSystem.Create(_interface);
        Results = new DungeonResultManager(Game.DungeonModel.DungeonResultStorage, Game.Masters);
        Interruptions = new InterruptionManager(
            Game.DungeonModel.DungeonInterruptionStorage, Game.DungeonModel.DungeonReplayInterruptionStorage);
    }

    public FrameLoop Loop { get; }

    public GameModel Game { get; }

    public MainSystem System { get; }

    public DungeonResultManager Results { get; }

    public InterruptionManager Interruptions { get; }

    /// <summary>The files that the game has said it can't write. Any other report fails the test.</summary>
    public ConcurrentQueue<SaveFileException> FailedSaves { get; } = [];

    public Task Run { get; private set; } = Task.CompletedTask;

    /// <summary>Opens real windows instead of saying yes to everything. Call it before the first frame.</summary>
    public void ShowWindows()
    {
        GameTemplates.Add(Loop.World.Resources);
        _root.SetDataBagValue(_root.Object.AddComponent(new GamePadController()));
        _root.SetDataBagValue(new DialogManager().Create(_interface, _interface, _page.Token, 1));
    }

    public void Start(int dungeonId, int seed, int floor = 1, int playerLevel = 1, int characterId = 1) => Run = System.StartDungeonAsync(
        SaveDataVersion,
        new DungeonGroupModel(Game, dungeonId, characterId, floor, playerLevel) { Seed = seed }.GetDungeon(),
        Interruptions,
        new ReplayManager(),
        Results,
        _page.Token);

    /// <summary>Goes on with the run that was saved last.</summary>
    public void Continue() => Run = System.ContinueDungeonAsync(
        SaveDataVersion, new DungeonGroupModel(Game).GetDungeon(), Interruptions, Interruptions.CreateReplayManager(), Results, _page.Token);

    public void Replay(ReplayManager replay) => Run = System.ReplayDungeonAsync(
        SaveDataVersion, new DungeonGroupModel(Game).GetDungeon(), Interruptions, replay, _page.Token);

    /// <summary>Lets the dungeon's page do what it finds to do, as at the start of the game.</summary>
    /// <returns>What plays the page's run.</returns>
    public MainSystem OpenPage()
    {
        var page = DungeonPage.Template.Create(_interface).GetComponent<DungeonPage>()!;
        Run = page.AwaitReturn(_page.Token);
        page.DataContext = new DungeonGroupModel(Game).GetDungeon();
        return page.Object.GetComponentInChildren<MainSystem>()!;
    }

    /// <summary>Lets the run draw the same numbers from here on, whatever was played before.</summary>
    public void Reseed(uint seed)
    {
        var state = new byte[System.Random.StateLength];
        new XorshiftRandom(seed).SaveState(state, 0);
        System.Random.LoadState(state, 0);
    }

    /// <summary>Lets a bot play to the run's end, or until something else has happened.</summary>
    public void Play(int seed, Func<bool>? isDone = null)
    {
        var bot = new Bot(System, seed);
        StepUntil(() =>
        {
            if (Run.IsCompleted || isDone?.Invoke() is true)
            {
                return true;
            }

            bot.Act();
            return false;
        });
        if (Run.IsCompleted)
        {
            Run.GetAwaiter().GetResult();
        }
    }

    /// <summary>Puts the hero beside the last stairs and lets him take them, with no monster about. Ends when the result is saved.</summary>
    /// <param name="prepare">Comes before the step, and before the replay begins.</param>
    public void StepOntoLastStairs(Action? prepare = null)
    {
        var stairs = System.Floor.StairsLoc;
        var dir = Dirs.All.First(dir => System.Floor.IsNotWallCell(stairs.Backward(dir)) && System.Floor.CanAdvance(stairs.Backward(dir), dir, canMoveWater: false));
        foreach (var enemy in System.GetEnemies().ToArray())
        {
            System.RemoveEnemy(enemy, DeathCauseType.System);
        }

        System.Player.UpdateLoc(stairs.Backward(dir));
        prepare?.Invoke();
        System.SaveSnapshot();
        System.ExecutePlayerMove(dir, false, false);
        StepUntil(() => Results.ResultData is not null);
    }

    public void StepUntil(Func<bool> isDone)
    {
        for (var i = 0; !isDone(); i++)
        {
            if (i == MostFrames)
            {
                throw new TimeoutException(
                    $"Nothing has come of {MostFrames} frames. The run is {Run.Status}: {System.GameState} in turn {System.FloorTurnCount}.");
            }

            Loop.Step();
            if (_failure is not null)
            {
                throw new InvalidOperationException("Something failed in the background.", _failure);
            }
        }
    }

    public void Dispose()
    {
        _page.Cancel();
        Loop.World.Close();
        Game.GameStorage.CatchUp();
        _failures.Dispose();
    }

    private void Collect(Exception exception)
    {
        if (exception.InnerException is SaveFileException failure)
        {
            FailedSaves.Enqueue(failure);
        }
        else
        {
            _failure ??= exception;
        }
    }
}
