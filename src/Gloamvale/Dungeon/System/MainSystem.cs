using System.Collections;
using System.Reactive.Disposables;
using GeneratedCommon.Data;
using GeneratedCommon.Tasks;
using Pelvane.Gloamvale.Pages.Dungeon;
using PvCommon;
using PvCommon.Graphs;
using PvCommon.UI.Controls;

namespace InGame;

/// <summary>
/// Plays one run, from its first floor to its end. Acts, skills and people on the floor call it for everything that
/// concerns more than themselves; each file holds one subject.
/// </summary>
public sealed partial class MainSystem : CommonView, IDialogUser, IEffectHost, IDramaConsumer
{
    private readonly List<Enemy> _enemies = [];
    private readonly List<FieldTrap> _fieldTraps = [];
    private readonly List<FieldTips> _fieldTips = [];
    private readonly RangeObservableCollection<FieldItemContentModel> _fieldItems = [];

    // Those who left the floor stay whole until the turn ends: acts may still show them.
    private readonly CompositeDisposable _floorEnemyDisposables = [];
    private readonly List<Enemy> _capturedEnemiesOnTurn = [];
    private readonly CompositeDisposable _floorDisposables = [];
    private readonly CompositeDisposable _dungeonDisposables = [];

    private readonly ActUpdater _actUpdater = new();
    private readonly Queue<Job> _jobQueue = new();
    private readonly Queue<TurnEndedEvent> _turnEndedEventQueue = new();
    private readonly HelpQueue _helpQueue = new();
    private readonly AdjacentEnemyChecker _adjacentEnemyChecker = new();
    private readonly AStarPathFinder _pathFinder = new(maxTrail: 100, isDiagonalMoveAllowed: true, initialNodePoolSize: 100);

    private readonly Strategy _strategy;
    private readonly PlayerControl _control;
    private readonly RunMenus _menus;
    private readonly PlayerDeath _death;
    private readonly ReplayPlayer _replay;
    private GameState _gameState = GameState.None;
    private TurnStartEvent _turnStartEvent;
    private PlayTimer _playTimer = new();
    private TaskCompletionSource _executeTcs = new();

    // What follows exists from the set-up, the run's start or its first floor on; nothing asks for it before.
    private DungeonPageModel _model = null!;
    private Dungeon _dungeon = null!;
    private Player? _player;
    private Floor _floor = null!;
    private MapView? _mapView;
    private MessageManager _messageManager = null!;
    private PopupEnemyManager _popupEnemyManager = null!;
    private EnemyCrystalDropCountdownManager _enemyCrystalDropCountdownManager = null!;
    private DungeonAchievementRecorder _dungeonAchievementRecorder = null!;
    private InterruptionManager _interruptionManager = null!;
    private DungeonResultManager? _dungeonResultManager;

    public MainSystem()
    {
        _strategy = new Strategy(_pathFinder);
        _replay = new ReplayPlayer(this);
        _menus = new RunMenus(this);
        _death = new PlayerDeath(this, _replay);
        _control = new PlayerControl(
            this, _adjacentEnemyChecker, () => new AIDashNavigator(_pathFinder, Player, () => _floor, _fieldItems, _fieldTraps, _enemies));
    }

    protected override void OnPause(bool isPaused)
    {
        if (isPaused)
        {
            _playTimer.Pause();
            SaveBetweenActs();
        }
        else
        {
            _playTimer.Continue();
        }
    }

    protected override void OnDestroyInternal()
    {
        Time.Speed = 1;
        CleanupFloor();
        _player?.Dispose();
        _player = null;
        _dungeonDisposables.Dispose();
        base.OnDestroyInternal();
    }

    /// <summary>Starts a routine that ends with the run's page, and reports its failure.</summary>
    internal void Run(IEnumerator routine) => TaskHelper.StartCoroutine(routine, NavigationToken, this).FireAndForget();
}
