/*
 * Stands between the development menu and the game: switches go to the DebugInfoViewModel of the
 * overlay, operations to the models inside GameModel. The switch properties store nothing
 * themselves; a getter reads the overlay's value, and a setter writes it and announces the change.
 * InfoText is a snapshot composed by Invalidate. The two methods that delete saved data end the
 * program afterwards.
 */
using GeneratedCommon.Data;

namespace Pelvane.Gloamvale.Development;

/// <summary>Switches the overlay, and changes the player's state in ways that no player can.</summary>
public sealed class DebugInfoDialogModel : BindableBase
{
    private readonly GameModel _game;
    private readonly DebugInfoViewModel _debugInfo;

    public DebugInfoDialogModel(GameModel game, DebugInfoViewModel debugInfo)
    {
        (_game, _debugInfo) = (game, debugInfo);
        // Fills InfoText, which would otherwise still be empty when the dialog first shows it.
        Invalidate();
    }

    public string InfoText
    {
        get;
        private set => SetProperty(ref field, value, nameof(InfoText));
    } = "";

    public bool IsDebug
    {
        get => _debugInfo.IsDebug;
        set
        {
            _debugInfo.IsDebug = value;
            // The new value has to be stored before this call, since whoever is told reads the
            // property again.
            OnSwitched(nameof(IsDebug));
        }
    }

    public bool IsFps
    {
        get => _debugInfo.IsFps;
        set
        {
            _debugInfo.IsFps = value;
            OnSwitched(nameof(IsFps));
        }
    }

    public bool IsMemoryUsage
    {
        get => _debugInfo.IsMemoryUsage;
        set
        {
            _debugInfo.IsMemoryUsage = value;
            OnSwitched(nameof(IsMemoryUsage));
        }
    }

    public bool IsBuildNumber
    {
        get => _debugInfo.IsBuildNumber;
        set
        {
            _debugInfo.IsBuildNumber = value;
            OnSwitched(nameof(IsBuildNumber));
        }
    }

    public bool ShowLog
    {
        get => _debugInfo.ShowLog;
        set
        {
            _debugInfo.ShowLog = value;
            // Tells only those bound to this property. The other switches go through OnSwitched,
            // which also invalidates the overlay.
            OnPropertyChanged(nameof(ShowLog));
        }
    }

    /// <summary>
    /// Has to be called again for InfoText to show later changes of the screen size, the region or
    /// the count.
    /// </summary>
    public void Invalidate()
    {
        // Without a log entry the count reads null. With three completions and a limit of five the
        // line shows the day in UTC, then 3/5.
        var count = _game.Repository.ExpeditionCompleteInstantlyLog.Item is { } log ? $"({log.DateTime.UtcDateTime:yyyy/M/d}) {log.Count}" : "null";
        var limit = _game.Masters.ExpeditionSettingMaster.CompleteInstantlyLimit;
        InfoText = $"Screen : {Screen.Size.X}x{Screen.Size.Y}\n遠征即完了回数 : {count}/{limit}\nRegion:{Platform.Locale.Region}";
    }

    /// <summary>Ends the program.</summary>
    public void DeleteSavedata()
    {
        _game.DeleteSyncResult();
        _game.GameStorage.Close();
        World.Current.Quit();
    }

    /// <summary>Deletes the options and the runs too, and ends the program.</summary>
    public void ResetAll()
    {
        _game.DebugDeleteAllStorage();
        World.Current.Quit();
    }

    /// <summary>
    /// The amount is passed on as it is. The menu sends -1000 to 10000, so a negative one is how
    /// gold is taken away.
    /// </summary>
    public void AddGold(int amount) => _game.ItemModel.AddGold(amount);

    public void AddExpeditionTicket(int amount) => _game.ExpeditionModel.AddExpeditionTicket(amount, null);

    public void AddMedal(int amount) => _game.ItemModel.AddMedal(amount);

    public void ClearCompleteInstantlyLog() => _game.ExpeditionModel.DebugClearCompleteInstantlyLog();

    public void ResetReadDramas() => _game.ReadDramaModel.ClearReadDramas();

    public void ResetReadTips() => _game.ReadTipsModel.ClearReadTips();

    public void ResetRanking() => _game.DungeonModel.ClearScoreRankings();

    public void ResetClientConfig() => _game.OptionModel.Delete();

    public void ResetOpening() => _game.DungeonModel.DebugOpeningRedisplay();

    public void ResetEndingUnread() => _game.DungeonModel.DebugEndingUnread();

    public void ResetTimeAttack() => _game.DungeonModel.DebugResetAchievedTimeAttack();

    /// <summary>
    /// Shares its gallery call with TameAllEnemies; isTamed is what tells the two apart, and only
    /// this one lets the caller choose about the crystals.
    /// </summary>
    public void UnlockAllEnemyAchievements(bool isUnlockCrystal) => _game.GalleryModel.DebugUnlockAllEnemyAchievements(isUnlockCrystal, isTamed: false);

    public void LockAllEnemyAchievements() => _game.GalleryModel.DebugLockAllEnemyAchievements();

    /// <summary>
    /// The same unlocking call with isTamed set, and without the crystals.
    /// </summary>
    public void TameAllEnemies() => _game.GalleryModel.DebugUnlockAllEnemyAchievements(isUnlockCrystal: false, isTamed: true);

    public void ReleaseAllEnemies() => _game.GalleryModel.DebugReleaseAllEnemies();

    /// <summary>
    /// The number goes on unchanged; the menu uses 2, 3 and 4.
    /// </summary>
    public void UnlockCharacter(int characterId) => _game.CharacterModel.UnlockCharacter(characterId);

    public void UnlockAllDungeons() => _game.DungeonModel.DebugUnlockAllDungeon();

    public void UnopenedAllGifts() => _game.HomeModel.DebugUnopenedAllGifts();

    public void UnopenedDungeonRewards() => _game.DungeonModel.DebugUnopenedDungeonRewards();

    public void ResetTrophy() => _game.HomeModel.DebugResetIsAcquiredTrophy();

    public void ResetWatchedAd() => _game.ShopModel.ClearWatchedAd();

    /// <summary>
    /// Tells the menu first, so that the switch is redrawn, and then has the overlay refresh
    /// itself. The name has to be that of the property that was set, or its binding would miss the
    /// change.
    /// </summary>
    private void OnSwitched(string propertyName)
    {
        OnPropertyChanged(propertyName);
        _debugInfo.Invalidate();
    }
}
