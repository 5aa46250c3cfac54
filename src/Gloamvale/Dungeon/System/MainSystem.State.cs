using PvCommon.Randoms;

namespace InGame;

/// <content>What acts, skills and views read of a run.</content>
public sealed partial class MainSystem
{
    public Player Player => _player ?? throw new InvalidOperationException("Nobody plays. Start a run first.");

    public Floor Floor => _floor;

    /// <summary>The message log.</summary>
    public MessageManager Msg => _messageManager;

    public MasterGetter MasterGetter { get; private set; } = null!;

    public MasterRepository Masters => _model.Masters;

    public GameSettingMasterDungeon DungeonSettingMaster => Masters.DungeonSettingMaster;

    public ItemGuideModel ItemGuideModel => _model.ItemGuideModel;

    public OptionModel OptionModel => _model.OptionModel;

    public GalleryModel GalleryModel => _model.GalleryModel;

    public ReplayManager ReplayManager { get; private set; } = new();

    public bool IsReplaying => ReplayManager.IsReplaying;

    /// <summary>The only source of draws that decide the run.</summary>
    public RandomBase Random => _dungeon.Random;

    public ItemIdentificationType DungeonItemIdentificationFlags => _dungeon.ItemIdentificationFlags;

    /// <summary>Ends when the page is left.</summary>
    public CancellationToken NavigationToken { get; private set; }

    public int FloorNumber => _dungeon.FloorNumber;

    public int FloorCount => _dungeon.FloorCount;

    public int FloorTurnCount => _dungeon.FloorTurnCount;

    public TimeSpan? ElapsedTime => _playTimer.ElapsedTime;

    /// <summary>The laps of the best run so far, in a time attack.</summary>
    public int[]? BestLapRecords =>
        _dungeon.IsTimeAttack ? _model.DungeonModel.GetBestAdventureResult(_dungeon.Id)?.LapRecordsSeconds : null;

    /// <summary>Whether the floor was drawn by hand.</summary>
    public bool IsFixedFloor { get; private set; }

    public bool IsBottomFloor => _dungeon.IsBottomFloor;

    public bool IsTutorialDungeon => _dungeon.IsTutorial;

    public bool IsPuzzleDungeon => _dungeon.IsPuzzle;

    public bool IsBossRushDungeon => _dungeon.IsBossRush;

    public bool CanCaptureEnemyDungeon => _dungeon.CanCaptureEnemy ?? false;

    public bool IsSuppressPopupEnemy =>
        (IsTutorialDungeon && FloorNumber == 1)
        || IsPuzzleDungeon
        || _popupEnemyManager.EnemyPopupTurns <= 0
        || (IsFixedFloor && _floor.IsStairsVisible);

    /// <summary>How often the player may still get up again.</summary>
    public int RemainingContinues => _dungeon.MaxContinueCount - Player.ContinueCount;

    public bool IsPlayerBlindness => Player.IsBlindness;

    public bool IsEnemyHouseVisited => _floor.IsEnteredEnemyHouse;

    public bool IsPlayerInEnemyHouse => FindRoom(Player.Loc) is { IsEnemyHouse: true };

    /// <summary>What the run is doing.</summary>
    public GameState GameState => _gameState;

    public bool IsActRunning => _gameState == GameState.Act;

    /// <summary>Whether helps are ready to be shown.</summary>
    public bool ExistsPlayHelp => _helpQueue.ExistsPlayHelp;
}
