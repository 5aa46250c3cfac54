using System.Collections;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Game;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.Pages.Startup;
using Quarn;

namespace Gloamvale.Play.Tests.App;

/// <summary>Plays six runs of five floors in the real window, goes home after each, and prints how much memory the program holds.</summary>
internal sealed class LongSession(FrameLoop loop, string folder) : QuarnBehaviour
{
    private const int Floors = 5;
    private const int TurnsPerFloor = 2;
    private const int HeroLevel = 40;

    // Between them they show every look, most monsters and two bosses. The last run repeats the second.
    private static readonly (int Dungeon, int Floor)[] Runs = [(2, 1), (2, 6), (5, 8), (7, 12), (7, 23), (2, 6)];

    private MainScene _scene = null!;
    private HeadlessPlayer _player = null!;
    private long _most;

    protected override void Awake()
    {
        RealContent.Load();
        _player = new HeadlessPlayer(loop);
        _scene = MainScene.Build(new LaunchOptions(folder) { Seed = 1, TimeService = new TimeService([]) });
        AssetBundleAssetLoader.Add(SkippedScene.Template);
        StartRoutine(Play());
    }

    protected override void Update() => _most = Math.Max(_most, Environment.WorkingSet);

    private IEnumerator Play()
    {
        yield return Await(() => _scene.GroupNavigator?.CurrentPage is StartupTitlePage && !_scene.LoadingIndicator.IsLoading);
        _scene.Game.SkipBeginning();
        Report("Title");
        foreach (var (dungeon, floor) in Runs)
        {
            yield return _scene.GroupNavigator.NavigateAsync(PageGroupNames.DungeonKey, new DungeonGroupModel(_scene.Game, dungeon, 1, floor, HeroLevel));
            yield return PlayFloors(Object.World.Find<MainSystem>()!, floor + Floors - 1);
            yield return Await(() => _scene.GroupNavigator.CurrentPage is HomePage);
            var arrival = Time.RealTime;
            yield return Await(() => Time.RealTime > arrival + 3 && !_scene.DialogManager.IsShowing);
            Report($"Dungeon {dungeon}, from floor {floor}");
        }

        Object.World.Quit();
    }

    private IEnumerator PlayFloors(MainSystem run, int lastFloor)
    {
        var bot = new Bot(run, 1);
        while (true)
        {
            for (var turn = 0; turn < TurnsPerFloor; turn++)
            {
                yield return Await(IsWaiting);
                bot.Act();
            }

            yield return Await(IsWaiting);
            if (run.FloorNumber >= lastFloor)
            {
                run.Debug_CompleteDungeon();
                yield break;
            }

            run.Debug_MoveNextFloor();
        }

        bool IsWaiting() => run.GameState == GameState.WaitInput && !_scene.DialogManager.IsShowing;
    }

    /// <summary>Confirms whatever window comes between.</summary>
    private IEnumerator Await(Func<bool> isDone)
    {
        for (var frame = 0; !isDone(); frame++)
        {
            if (_scene.DialogManager?.CurrentDialog is { IsLoaded: true })
            {
                _player.Hold(frame / 16 % 2 == 0 ? Key.Enter : Key.C);
                yield return null;
                _player.Release(Key.Enter);
                _player.Release(Key.C);
            }

            yield return null;
        }
    }

    private void Report(string what) =>
        Console.WriteLine($"{what}: {Environment.WorkingSet >> 20} MB, at most {_most >> 20} MB so far; {GC.GetGCMemoryInfo().TotalCommittedBytes >> 20} MB are managed");
}
