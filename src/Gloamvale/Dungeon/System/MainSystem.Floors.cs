using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;
using PvCommon.UI.Controls;

namespace InGame;

/// <content>The way to another floor, behind its banner.</content>
public sealed partial class MainSystem
{
    private LayerManager.LayerData[]? _layerData;

    /// <summary>The layers that every floor is shown in.</summary>
    public IReadOnlyList<LayerManager.LayerData> LayerData => _layerData ??=
    [
        new(LayerManager.Map, Global.KinemoraView!, BundlePath.GetMapLayer()),
        new(LayerManager.Minimap, MinimapView.LayerRoot, BundlePath.GetMinimapLayer()),
        new(LayerManager.Spotlight, Global.KinemoraView!, BundlePath.GetSpotlightLayer()),
        new(LayerManager.Item, Global.KinemoraView!, BundlePath.GetItemLayer()),
    ];

    public void MoveNextFloor(
        int floorNumber, bool isPlaySe, bool isEnteredEnemyHouseInCurrentFloor, bool isJustArrivedFromHome)
    {
        _actUpdater.Clear();
        if (isPlaySe)
        {
            this.Play(SoundEffects.SystemFloorTransition);
        }

        ChangeGameState(GameState.NextFloorTransition);
        Run(MoveNextFloorInternal(floorNumber, isEnteredEnemyHouseInCurrentFloor, isJustArrivedFromHome));
    }

    private IEnumerator MoveNextFloorInternal(int floorNumber, bool isEnteredEnemyHouseInCurrentFloor, bool isJustArrivedFromHome)
    {
        var previousBgm = FindPreviousBgm(floorNumber, isEnteredEnemyHouseInCurrentFloor, isJustArrivedFromHome);
        var nextBgm = FindDungeonBgmType(floorNumber);
        var isMusicSwitched = previousBgm is null || previousBgm != nextBgm;
        using var transition = CreateFloorTransition(BestLapRecords);
        yield return Task.WhenAll(
            isMusicSwitched ? this.FadeOut(AudioCategories.Bgm) : Task.CompletedTask,
            FadeIn(transition, floorNumber, ReplayManager.IsRecording));

        if (IsPuzzleDungeon)
        {
            Player.Reset(_dungeon.CharacterMaster, MasterGetter);
        }

        Player.PlayWalk(Dir.S);
        Player.OnFloorMoving();
        CleanupFloor();
        yield return null;

        _dungeon.SetFloorNumber(floorNumber);
        var isBossFloor = BuildFloor();
        yield return null;

        PutToSleep(isBossFloor);
        LookAtFloor();
        OnPlayerPlaced(Player.Loc, isRestoreFromInterruption: false);
        yield return new WaitForSeconds(0.5f);

        if (!IsPlayerInEnemyHouse && isMusicSwitched && nextBgm is { } bgm)
        {
            this.Play(Musics.GetPlayList(bgm));
        }

        Player.PlayWalk(CalcPlayerInitialDir(Player, _enemies));
        _dungeon.ResetFloorTurnCount();
        if (floorNumber >= 1)
        {
            SaveSnapshot(isBossFloor && DungeonSettingMaster.FloorReplayTurnsInBossFloor is { } turns
                ? turns
                : DungeonSettingMaster.FloorReplayTurns);
        }

        if (isJustArrivedFromHome)
        {
            TakeItemsFromHome();
        }

        if (NeedsPlayOpeningEvent(isContinueFromInterruptionData: false))
        {
            SetupOpeningEvent();
        }

        if (isBossFloor)
        {
            HideUi();
        }

        yield return transition.FadeOutAsync();
        ChangeGameState(GameState.FloorEntered);
    }

    private void SetupAllLayer()
    {
        LayerManager.CreateAllLayer([.. LayerData]);
        LayerManager.GetLayer(LayerManager.Item).GetComponent<ListView>()!.DataContext = _fieldItems;
    }

    private void CleanupFloor()
    {
        _floorDisposables.Clear();
        _mapView = null;
        RemoveEnemyAll();
        _floorEnemyDisposables.Clear();
        _fieldTraps.ForEach(trap => trap.Dispose());
        _fieldTraps.Clear();
        _fieldTips.Clear();
        _fieldItems.Clear();
        LayerManager.RemoveAllLayer();
        _jobQueue.Clear();
        Config.WalkingDuration = Config.GetWalkingDuration(WalkingMode.Walking);
    }

    /// <summary>Makes the current floor with all that stands and lies there; true for one with a boss.</summary>
    private bool BuildFloor()
    {
        SetupAllLayer();
        SetupPopups();
        var result = new FloorBuilder.FloorBuilder(_dungeon, _popupEnemyManager, MasterGetter).Build(this);
        SetFloor(result.Floor);
        if (FindRoom(result.PlayerLoc) is null)
        {
            Log.Warning("プレイヤーの初期位置が部屋ではありません");
        }

        Player.UpdateLoc(result.PlayerLoc);
        Player.PlayWalk(Dir.S);
        Array.ForEach(result.Enemies, AddEnemy);
        foreach (var fieldItem in result.FieldItems)
        {
            AddFoundItem(fieldItem);
        }

        _fieldTraps.AddRange(result.FieldTraps);
        _fieldTips.AddRange(result.FieldTips);
        var isBossFloor = _enemies.Exists(enemy => enemy.IsBoss);
        if (isBossFloor)
        {
            _floor.HideStairs();
        }

        PutStairsCrystal();
        MinimapView.UpdateLayout();
        return isBossFloor;
    }

    private void SetFloor(Floor floor)
    {
        _floor = floor;
        _mapView = new MapView(floor.Map);
        _floorDisposables.Add(_mapView);
        IsFixedFloor = FloorNumber >= 1 && _dungeon.IsFixedFloor(MasterGetter);
    }

    private void SetupPopups()
    {
        _popupEnemyManager = CreatePopupEnemyManager(_dungeon.FloorId);
        _floorDisposables.Add(_popupEnemyManager);
    }

    private EnemyCrystalDropCountdownManager CreateEnemyCrystalDropCountdownManager(int counter) =>
        new(IsPuzzleDungeon ? null : DungeonSettingMaster.EnemyCrystalDropCountdownCounts, counter);

    private PopupEnemyManager CreatePopupEnemyManager(int floorId) => new(
        MasterGetter.CollectFloorEnemyMasters(floorId),
        MasterGetter.GetFloorSettingMasterOrDefault(floorId).EnemyPopupTurns ?? DungeonSettingMaster.EnemyPopupTurns);

    private void AddFoundItem(FieldItemContentModel fieldItem)
    {
        // Beginners find nothing worse than plain.
        if (IsTutorialDungeon && FloorNumber == 1 && (fieldItem.Item.IsWeapon || fieldItem.Item.IsShield))
        {
            fieldItem.Item.Repair();
        }

        AddFieldItem(fieldItem);
        IdentifyIfKnown(fieldItem.Item);
    }

    /// <summary>Who guards the stairs as a crystal stands on them; whoever stood there changes places with it.</summary>
    private void PutStairsCrystal()
    {
        if (FloorNumber < 1 || _enemies.Find(enemy => enemy.ImageId == EnemyPicture.StairsCrystal) is not { } crystal)
        {
            return;
        }

        FindEnemy(_floor.StairsLoc)?.UpdateLoc(crystal.Loc);
        crystal.UpdateLoc(_floor.StairsLoc);
        _floor.HideStairsCrystal();
    }

    private void PutToSleep(bool isBossFloor)
    {
        foreach (var enemy in _enemies)
        {
            if (FloorNumber >= 1)
            {
                ApplyInitialStatus(enemy, isBossFloor);
            }

            enemy.OnInitialFloorPlaced();
        }
    }

    private void ApplyInitialStatus(Enemy enemy, bool isBossFloor)
    {
        if (IsTutorialDungeon)
        {
            enemy.ApplyStatus(FloorNumber == 1 ? StatusType.Sleep : enemy.GetInitialStatusType(Random));
        }
        else if (_floor.GetEnemyHouseRoom() is { } enemyHouse && enemyHouse.IsInside(enemy.Loc))
        {
            enemy.ForceApplyStatus(StatusType.LightSleep, Status.MaximumEffectiveTurns);
        }
        else if (enemy.StrategyType == StrategyType.Sleep)
        {
            enemy.ForceApplyStatus(StatusType.Sleep, Status.MaximumEffectiveTurns);
        }
        else if (!_floor.IsSameRoom(Player.Loc, enemy.Loc))
        {
            enemy.ApplyStatus(enemy.GetInitialStatusType(Random));
        }
        else
        {
            enemy.PlayWalk(isBossFloor ? Dir.S : enemy.Toward(Player));
            if (isBossFloor && (enemy.IsRoadBear || enemy.IsDarkDragon))
            {
                enemy.ForceApplyStatus(StatusType.Sleep, Status.MaximumEffectiveTurns);
            }
        }
    }

    private void LookAtFloor()
    {
        _adjacentEnemyChecker.Update(Player, _enemies, _floor);
        UpdatePassageSpotlightPosition(Player.Position);
        UpdateSpotlight(Player.Loc);
        UpdateMinimap();
        Player.SyncCameraPosition();
        UpdateFieldItemVisible();
        UpdateFieldTrapVisible();
    }

    /// <summary>Faces whoever stands beside the player, else the bosses.</summary>
    private static Dir CalcPlayerInitialDir(Player player, List<Enemy> initialEnemies)
    {
        if (initialEnemies.Find(enemy => enemy.IsNeighbor(player.Loc)) is { } neighbor)
        {
            return player.Toward(neighbor);
        }

        var bosses = initialEnemies.FindAll(enemy => enemy.IsBoss);
        return bosses.Count == 0 ? Dir.S : Extensions.MaxBy([Dir.N, Dir.E, Dir.S, Dir.W], CountNearerBosses);

        int CountNearerBosses(Dir dir) => bosses.Count(
            boss => player.Loc.Forward(dir).SquareDistance(boss.Loc) < player.Loc.SquareDistance(boss.Loc));
    }

    /// <param name="replayTurns">How far the replay of a new floor goes back.</param>
    public void SaveSnapshot(int? replayTurns = null)
    {
        var data = ToInterruptionData();
        ReplayManager.Snapshot(data, SnapshotType.FloorMoved, replayTurns);
        SaveInterruptionData(data);
    }

    /// <summary>Only once the run is saved with them: a crash in between must not lose what the player brought.</summary>
    private void TakeItemsFromHome()
    {
        _model.ItemModel.ResetEquipmentItemIds([]);
        _model.ItemModel.ResetBaggageItem([]);
    }

    private DungeonBgmType? FindPreviousBgm(int floorNumber, bool isEnteredEnemyHouse, bool isJustArrivedFromHome)
    {
        if (isJustArrivedFromHome || floorNumber < 2)
        {
            return null;
        }

        return isEnteredEnemyHouse ? DungeonBgmType.EnemyHouse : FindDungeonBgmType(floorNumber - 1);
    }

    private DungeonBgmType? FindDungeonBgmType(int floorNumber) =>
        floorNumber < 1 ? null : MasterGetter.GetFloorSettingMasterOrDefault(_dungeon.CalcFloorId(floorNumber)).Bgm;

    private FloorTransition CreateFloorTransition(int[]? bestLapRecords, bool isDay = false) => new(Object, _sceneTransitionMask, bestLapRecords, isDay);

    private Task FadeIn(FloorTransition transition, int floorNumber, bool isReplayRecording) => transition.FadeInAsync(
        _dungeon.DungeonName,
        floorNumber,
        _dungeon.FloorCount,
        _dungeon.GetLapRecordSeconds(floorNumber - 1),
        isReplayRecording);
}
