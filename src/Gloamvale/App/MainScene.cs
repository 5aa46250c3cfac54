using System.Reactive.Subjects;
using GeneratedCommon.Common;
using GeneratedCommon.Serialization.Binary;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.Pages.Ranch;
using PvCommon.Storage;
using TaskNavigation.Behaviours;
using TaskNavigation.GroupNavigation;
using TaskNavigation.Navigation;

namespace Pelvane.Gloamvale.Pages;

/// <summary>The root of the game: it owns what lives as long as the program, and offers it to every view.</summary>
public sealed partial class MainScene(LaunchOptions launch) : CachedPageMainSceneBase, ISuspend, IPageNavigationTokenGetter
{
    private const string MastersPath = "Binary/Release";
    private const string CacheFolderName = "Cache";

    private readonly Subject<Null?> _pausedOrQuitted = new();
    private readonly Subject<Null?> _returnFromSuspend = new();
    private LocalizationManager _localizationManager = null!;
    private GamePadController _gamePadController = null!;

    public GameModel Game => field ??= CreateGameModel();

    public IStorage RootStorage => field ??= new LocalFolderStorage(launch.DataFolder);

    public LoadingIndicator LoadingIndicator => field ??= new LoadingIndicator(_loadingPanel, SynchronizationContext);

    public IObservable<Null?> PausedOrQuitted => _pausedOrQuitted;

    public IObservable<Null?> ReturnFromSuspend => _returnFromSuspend;

    public CancellationToken GetPageNavigationToken() => GroupNavigator.CurrentPage is PageViewBase page ? page.NavigationToken : default;

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        _gamePadController = Object.AddComponent(new GamePadController());
        _gamePadController.Initialize(Game.OptionModel);
        _localizationManager = new LocalizationManager(Game, CreateMainSceneDialogGroup(), MastersPath, MessagePackSerializerFactory.Instance);
        _localizationManager.AddTo(Disposables);
        _localizationManager.Initialize();
    }

    protected override async Task StartAsync(CancellationToken ct)
    {
        await _localizationManager.LoadMastersAsync(_localizationManager.LanguageCode, ct);
        await base.StartAsync(ct);
    }

    protected override Task InitializeNavigator(PageGroupNavigator navigator)
    {
        AddServices();
        navigator.Add(Runs(PageGroupNames.StartupTitleKey, LeaveOrCreateNextRun));

        navigator.Add(PageGroupItem.Item(PageGroupNames.HomeKey, () => new HomeGroupModel(Game), model => new HomeNavigator(model, CommonTransition)));

        navigator.Add(PageGroupItem.Item(PageGroupNames.DungeonKey, () => new DungeonGroupModel(Game), CreateDungeonNavigator));

        navigator.Add(PageGroupItem.Item(PageGroupNames.RanchKey, () => new RanchGroupModel(Game), model => new RanchNavigator(model, CommonTransition)));

        new LoadingNavigator(LoadingIndicator, navigator).AddTo(Disposables);
        PausedOrQuitted.Subscribe(_ => Game.SaveSyncResult()).AddTo(Disposables);
        FollowOptions(Game.OptionModel);
        return Task.CompletedTask;
    }

    protected override void OnPause(bool isPaused) => (isPaused ? _pausedOrQuitted : _returnFromSuspend).OnNext(null);

    private GameModel CreateGameModel() => new(
        RootStorage, RootStorage.OpenFolder(CacheFolderName), MessagePackSerializerFactory.Instance, new SaveCipherSettings(), launch.TimeService);

    /// <summary>Every run passes here, so here it gets the seed that the player has asked for.</summary>
    private DungeonNavigator CreateDungeonNavigator(DungeonGroupModel model)
    {
        model.Seed ??= launch.Seed;
        return new DungeonNavigator(model, CommonTransition);
    }
}
