using System.Collections;
using System.Numerics;
using System.Reactive.Disposables;
using GeneratedCommon.Common;
using PvCommon;
using SystemAsync;

namespace InGame;

/// <content>What only those who build the game may do to a run.</content>
public sealed partial class MainSystem
{
    private readonly Logger _logger = new();

    public void Debug_MoveNextFloor()
    {
        if (_gameState != GameState.WaitInput)
        {
            Message("キャラクター行動中はフロア遷移できません");
        }
        else if (IsBottomFloor)
        {
            Message("フロア最下層なので遷移できません");
        }
        else
        {
            ChangeGameState(GameState.DisplayDialog);
            Run(LeaveFloor(FloorNumber + 1, isPlaySe: true));
        }
    }

    /// <summary>Floors below 1 are those that are drawn in the code.</summary>
    public void Debug_MoveDebugFloor(int floorNumber)
    {
        if (_gameState == GameState.WaitInput)
        {
            MoveNextFloor(floorNumber, isPlaySe: false, isEnteredEnemyHouseInCurrentFloor: false, isJustArrivedFromHome: false);
        }
    }

    public void Debug_CompleteDungeon()
    {
        _dungeon.SetLapRecordSeconds(FloorNumber, _playTimer.ElapsedSeconds);
        ChangeGameState(GameState.None);
        Run(Complete());

        IEnumerator Complete()
        {
            yield return ShowDungeonRewardIterator(_dungeon.CharacterMaster.Id, _dungeon.Id, _dungeon.FloorCount);
            yield return CompleteDungeonIterator();
        }
    }

    public void Debug_GoBackTitle() => QuitDungeon(isSaveInterruptionData: false);

    public void Debug_ApplyStatusEnemyAll(StatusType statusType, int turns) => _enemies.ForEach(enemy => enemy.ForceApplyStatus(statusType, turns));

    public void Debug_RemoveStatusAllEnemyAll() => _enemies.ForEach(static enemy => enemy.RemoveStatusAll());

    public void Debug_ApplyStatusPlayer(StatusType statusType, int turns) => Player.ForceApplyStatus(statusType, turns);

    public void Debug_RemoveStatusAllPlayer() => Player.RemoveStatusAll();

    /// <summary>One of each weapon and shield, as long as the bag has room.</summary>
    public void Debug_GiveEquipItemToPlayer()
    {
        foreach (var master in Masters.Items.Where(static master => master.Type is ItemCategoryType.Weapon or ItemCategoryType.Shield))
        {
            AddPlayerItem(DungeonItemFactory.Create(master, null, Random, DungeonItemIdentificationFlags));
        }
    }

    /// <summary>Known items. Ids that no item has are left out.</summary>
    public void Debug_GiveItems(params int[] itemMasterIds)
    {
        foreach (var master in itemMasterIds.Select(MasterGetter.FindItemMaster).OfType<ItemMaster>())
        {
            AddPlayerItem(DungeonItemFactory.Create(master, null, Random, ItemIdentificationType.All));
        }
    }

    public void Debug_RecalcPassageSpotlightScale() => _mapView!.RecalcPassageSpotlightScale();

    public void Debug_ShowWarningLog() => Run(Debug_ShowDialog(_logger.GetWarnings()));

    public void Debug_ShowErrorLog() => Run(Debug_ShowDialog(_logger.GetErrors()));

    public IEnumerator Debug_ShowDialog(string content)
    {
        yield return ShowText(content);
    }

    public IEnumerator ShowDebugDungeonDialogIterator(Func<MainSystem, Dungeon, object> createModel, CancellationToken ct)
    {
        var chosen = Debug_ShowAsync<Action>(createModel(this, _dungeon), ct);
        yield return chosen;
        chosen.Result?.Invoke();
    }

    /// <summary>Shows a window while the run waits for input. As long as it did, keys would move the player instead of the selection.</summary>
    public async Task<T?> Debug_ShowAsync<T>(object model, CancellationToken ct)
    {
        var previous = _gameState;
        ChangeGameState(GameState.DisplayDialog);
        var result = await this.GetDialogGroup().ShowAsync<T>(model, ct, millisecondsDelay: 0);
        ChangeGameState(previous);
        return result;
    }

    /// <summary>Keeps a warning for the workbench. A player never sees it.</summary>
    public void LogWarning(string s, bool isShowing) => _logger.LogWarning(s, isShowing);

    /// <summary>Shows at once when something goes wrong.</summary>
    public void SetupDebugLogButton()
    {
        var warnings = CreateLogButton(-356, Debug_ShowWarningLog);
        var errors = CreateLogButton(-156, Debug_ShowErrorLog);
        _logger.ObserveWarningAdd.Subscribe(added => Update(warnings, $"警告({added.Count})", added.IsShowing)).AddTo(Disposables);
        _logger.ObserveErrorAdd.Subscribe(added => Update(errors, $"エラー({added.Count})", added.IsShowing)).AddTo(Disposables);
        var context = SynchronizationContext;
        Log.Received += Listen;
        Disposables.Add(Disposable.Create(() => Log.Received -= Listen));

        // Any thread may write to the log.
        void Listen(LogEntry entry) => context.PostIfNotCurrent(() =>
        {
            if (entry.Level == LogLevel.Warning)
            {
                LogWarning(entry.Text, isShowing: true);
            }
            else if (entry.Level == LogLevel.Error)
            {
                _logger.LogError(entry.Text, isShowing: true);
            }
        });

        static void Update(CommonButton button, string label, bool isShowing)
        {
            button.Label = label;
            button.Object.ActiveSelf |= isShowing;
        }
    }

    private CommonButton CreateLogButton(float left, Action show)
    {
        var button = ButtonFrame.Add(Object, "", new CommonButton());
        var place = button.Object.RectTransform;
        (place.Pivot, place.SizeDelta, place.AnchoredPosition) = (new Vector2(0, 0.5f), new Vector2(190, 64), new Vector2(left, 353));
        button.Object.ActiveSelf = false;
        button.Bind(null, () =>
        {
            button.Object.ActiveSelf = false;
            show();
        });
        return button;
    }
}
