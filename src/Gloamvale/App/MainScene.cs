using System.Reactive.Subjects;
using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Common;
using GeneratedCommon.Serialization.Binary;
using Pelvane.Gloamvale.Pages.Dungeon;
using Pelvane.Gloamvale.Pages.Home;
using Pelvane.Gloamvale.Pages.Ranch;
using Pelvane.Gloamvale.Pages.Startup;
using PvCommon.Storage;
using PvCommon.UI.Controls;
using TaskNavigation.Behaviours;
using TaskNavigation.GroupNavigation;
using TaskNavigation.Navigation;

namespace Pelvane.Gloamvale.Pages;

/// <summary>The root of the game: it owns what lives as long as the program, and offers it to every view.</summary>
public sealed partial class MainScene(LaunchOptions launch) : CachedPageMainSceneBase, ISuspend, IPageNavigationTokenGetter
{
    private const string MastersPath = "Binary/Release";

    private readonly Subject<Null?> _pausedOrQuitted = new();
    private readonly Subject<Null?> _returnFromSuspend = new();
    private GamePadController _gamePadController = null!;

    /// <summary>The scene of the running game, if there is one.</summary>
    public static MainScene? Current => World.Current.Find<MainScene>();

    public GameModel Game => field ??= CreateGameModel();

    public IStorage RootStorage => field ??= launch.WrapStorage?.Invoke(DataFolderLock.Storage) ?? DataFolderLock.Storage;

    public LocalizationManager LocalizationManager { get; private set; } = null!;

    public LoadingIndicator LoadingIndicator { get; private set; } = null!;

    public IObservable<Null?> PausedOrQuitted => _pausedOrQuitted;

    public IObservable<Null?> ReturnFromSuspend => _returnFromSuspend;

    public CancellationToken GetPageNavigationToken() => GroupNavigator.CurrentPage is PageViewBase page ? page.NavigationToken : default;

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        LoadingIndicator = new LoadingIndicator(_loadingPanel, SynchronizationContext.Current);
        _gamePadController = Object.AddComponent(new GamePadController());
        this.SetDataBagValue(_gamePadController);
        Application.Current.UnhandledException.Subscribe(HandleException).AddTo(Disposables);
        var exceptionHandler = new ExceptionHandler(GroupNavigator, () => Game, CreateMainSceneDialogGroup());
        exceptionHandler.AddTo(Disposables);
        this.SetDataBagValue(exceptionHandler);
    }

    /// <summary>Whatever touches the disk comes here, where a failure can be shown.</summary>
    protected override async Task StartAsync(CancellationToken ct)
    {
        try
        {
            HoldDataFolder();
            _gamePadController.Initialize(Game.OptionModel);
            var dialogs = CreateMainSceneDialogGroup();
            LocalizationManager = new LocalizationManager(Game, dialogs, MastersPath, MessagePackSerializerFactory.Instance);
            LocalizationManager.AddTo(Disposables);
            LocalizationManager.Initialize();
            await LocalizationManager.LoadMastersAsync(LocalizationManager.LanguageCode, ct);
            await RequireDataFolderAsync();
            await GdprController.GdprConsentRequestAsync(dialogs, Game, ct);
            await base.StartAsync(ct);
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            throw ExceptionHandler.ToFatal(exception);
        }
    }

    protected override Task InitializeNavigator(PageGroupNavigator navigator)
    {
        AddServices();
        navigator.Add(PageGroupItem.Item(PageGroupNames.StartupTitleKey, () => new StartupGroupModel(Game), model => new StartupNavigator(model, CommonTransition))
            .WithoutHistory());
        navigator.Add(PageGroupItem.Item(PageGroupNames.HomeKey, () => new HomeGroupModel(Game), model => new HomeNavigator(model, CommonTransition))
            .WithoutHistory());
        navigator.Add(PageGroupItem.Item(PageGroupNames.RanchKey, () => new RanchGroupModel(Game), model => new RanchNavigator(model, ReturnTransition)));

        // To go back to a run's group would start that run again.
        navigator.Add(PageGroupItem.Item(PageGroupNames.DungeonKey, () => new DungeonGroupModel(Game), CreateDungeonNavigator).SkipHistory());

        new LoadingNavigator(LoadingIndicator, navigator).AddTo(Disposables);
        navigator.Error.Subscribe(OnNavigationError, HandleException).AddTo(Disposables);
        navigator.PageNavigatorCreated.Subscribe(_ => _surroundings.Show(Game.HomeModel.IsDay)).AddTo(Disposables);
        PausedOrQuitted.Subscribe(_ => Game.SaveSyncResult()).AddTo(Disposables);
        FollowOptions(Game.OptionModel);
        if (launch.IsDeveloping)
        {
            StartDeveloping();
        }

        return Task.CompletedTask;
    }

    protected override void OnPause(bool isPaused) => (isPaused ? _pausedOrQuitted : _returnFromSuspend).OnNext(null);

    private static void HandleException(Exception exception)
    {
        if (exception is not OperationCanceledException)
        {
            Log.Exception(exception);
        }
    }

    private static void OnNavigationError(NavigationErrorArg error)
    {
        error.FailbackMethod = NavigationFailbackMethod.Back;
        Application.Current.ReportUnhandledException(error.Exception);
    }

    private GameModel CreateGameModel() => new(
        RootStorage, RootStorage.OpenFolder(StorageFolderNames.CacheKey), MessagePackSerializerFactory.Instance, new SaveCipherSettings(), launch.TimeService);

    /// <summary>Every run passes here, so here it gets the seed that the player has asked for.</summary>
    private DungeonNavigator CreateDungeonNavigator(DungeonGroupModel model)
    {
        model.Seed ??= launch.Seed;
        return new DungeonNavigator(model, CommonTransition);
    }
}
