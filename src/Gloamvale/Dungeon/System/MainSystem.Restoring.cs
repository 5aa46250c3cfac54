using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;
using PvCommon.UI.Controls;

namespace InGame;

/// <content>A floor as a record describes it, for a suspended run and for replays.</content>
public sealed partial class MainSystem
{
    private IEnumerator RestoreFloor(int saveDataVersion, DungeonInterruptionData data)
    {
        ChangeGameState(GameState.NextFloorTransition);
        _playTimer = new PlayTimer(data.ElapsedTime);
        _playTimer.Start();
        _dungeon = Dungeon.FromInterruptionData(data, Masters);
        _turnStartEvent = data.TurnStartEvent ?? TurnStartEvent.None;
        _dungeonAchievementRecorder = DungeonAchievementRecorder.FromInterruptionData(
            GalleryModel, data.EnemyAchievements, data.ItemAchievements);
        using var transition = CreateFloorTransition(BestLapRecords);
        yield return Task.WhenAll(
            this.FadeOut(AudioCategories.Bgm), FadeIn(transition, data.FloorNumber, isReplayRecording: false));
        if (ReplayManager.StartsScreenRecording)
        {
            yield return StartScreenRecordingAsync();
        }

        CleanupFloor();
        yield return null;

        SetupAllLayer();
        yield return RestorePlayer(saveDataVersion, data.PlayerInterruptionData!);
        _enemyCrystalDropCountdownManager = CreateEnemyCrystalDropCountdownManager(data.EnemyCrystalDropCountdownCounter ?? 0);
        SetupPopups();
        SetFloor(new FloorBuilder.FloorBuilder(_dungeon, _popupEnemyManager, MasterGetter).Restore(data.Minimap));
        RestoreThings(data);
        MinimapView.UpdateLayout();
        yield return null;

        RestoreEnemies(data);
        foreach (var itemMasterId in Player.ItemIdentificationManager.GetIdentifiedMasterIds())
        {
            OnItemIdentifiedDirectly(itemMasterId);
        }

        Player.RestoreStatus(data.PlayerInterruptionData!.StatusData, data.PlayerInterruptionData.DoubleSpeedStep);
        LookAtFloor();
        OnPlayerPlaced(Player.Loc, isRestoreFromInterruption: true);
        if (IsReplaying)
        {
            UIView.ShowElapsedTime(false);
        }

        if (NeedsPlayOpeningEvent(isContinueFromInterruptionData: true))
        {
            SetupOpeningEvent();
        }

        yield return new WaitForSeconds(0.5f);
        PlayRestoredMusic(data);
        yield return Task.WhenAll(IsReplaying ? _replay.ReplayStartShowAllItemsAsync() : Task.CompletedTask, transition.FadeOutAsync());
        ChangeGameState(GameState.ContinueFromInterruptionData);
    }

    private IEnumerator RestorePlayer(int saveDataVersion, PlayerInterruptionData data)
    {
        // Another replay begins on the same scene.
        _player?.Dispose();
        var character = _dungeon.CharacterMaster;
        _player = PlayerFactory.Create(
            saveDataVersion, data, character, MasterGetter, data.IsBoosting ?? false ? MasterGetter.GetBoostAbilityOrNull(_dungeon.Id) : null);
        ReplayManager.Restore(data.ItemSortedOnTurn);
        yield return InitializePlayerIterator(
            Player,
            Loc.From(data.Loc),
            DungeonItemFactory.CreateFromInterruptionData(data, Masters.Items),
            data.EquipmentItemIds ?? [],
            Masters.GetItem(data.EquippedHeadgearMasterId),
            isFromInterruption: true);
        UIView.Init(_dungeon, Player, IsReplaying, this);
        SetupAutoDashMode(OptionModel.DefaultIsAutoDash, _dungeon);
    }

    /// <summary>What the tables no longer know is left out.</summary>
    private void RestoreThings(DungeonInterruptionData data)
    {
        foreach (var itemData in data.ItemInterruptionDataArray)
        {
            if (MasterGetter.FindItemMaster(itemData.Item.ItemMasterId) is not { } master)
            {
                continue;
            }

            var fieldItem = FieldItemFactory.Create(
                DungeonItemFactory.CreateFromInterruptionData(itemData, master), Loc.From(itemData.Loc));
            if (itemData.IsDiscovered)
            {
                fieldItem.OnDiscovered(isPlayerBlind: false);
            }

            AddFieldItem(fieldItem);
        }

        foreach (var trapData in data.TrapInterruptionDataArray)
        {
            if (MasterGetter.FindTrapMaster(trapData.TrapId) is { } master)
            {
                AddFieldTrap(FieldTrapFactory.Create(trapData, master));
            }
        }

        foreach (var tipsData in data.TipsInterruptionDataArray)
        {
            if (MasterGetter.FindTipsMaster(tipsData.TipsId) is { } master)
            {
                AddFieldTips(new FieldTips(master, Loc.From(tipsData.Loc)));
            }
        }
    }

    private void RestoreEnemies(DungeonInterruptionData data)
    {
        foreach (var enemyData in data.EnemyInterruptionDataArray)
        {
            if (MasterGetter.FindEnemyMaster(enemyData.EnemyId) is { } master)
            {
                var enemy = EnemyFactory.Create(enemyData, RestoreStolenItem(enemyData.StolenItem), master, DungeonSettingMaster);
                enemy.RestoreStatus(enemyData.StatusData);
                enemy.ShowFuse();
                AddEnemy(enemy);
            }
        }

        if (data.EnemyHouseRoomNo is { } enemyHouseRoomNo && _floor.Rooms.ElementAtOrDefault(enemyHouseRoomNo) is { } enemyHouse)
        {
            enemyHouse.IsEnemyHouse = true;
            if (data.EnemyHouseVisited)
            {
                enemyHouse.Enter();
                RevealFloorEnemyAll();
            }
        }

        if (_enemies.Exists(enemy => enemy.IsBoss))
        {
            _floor.HideStairs();
        }

        if (_enemies.Exists(enemy => enemy.ImageId == EnemyPicture.StairsCrystal))
        {
            _floor.HideStairsCrystal();
        }
    }

    private DungeonItem? RestoreStolenItem(ItemInterruptionData? data) =>
        data is not null && MasterGetter.FindItemMaster(data.Item.ItemMasterId) is { } master
            ? DungeonItemFactory.CreateFromInterruptionData(data, master)
            : null;

    private void PlayRestoredMusic(DungeonInterruptionData data)
    {
        if (data.EnemyHouseVisited)
        {
            this.Play(Musics.BgmEnemyHouse);
        }
        else if (_enemies.Exists(enemy => enemy.IsDevilDragon))
        {
            this.Play(Musics.BgmSatanCastle2);
        }
        else if (FindDungeonBgmType(FloorNumber) is { } bgm)
        {
            this.Play(Musics.GetPlayList(bgm));
        }
    }

    /// <summary>Whether somebody or something is inside a wall: the floor isn't the one that was saved.</summary>
    private bool IsInvalidFloorSituation() =>
        IsWallCell(Player.Loc)
        || _enemies.Exists(enemy => Array.Exists(enemy.Locs, IsWallCell))
        || _fieldItems.Any(item => IsWallCell(item.Loc))
        || _fieldTraps.Exists(trap => IsWallCell(trap.Loc));

    private async Task StartScreenRecordingAsync()
    {
        if (await this.RequireDataBagValue<ReplayController>().StartRecordingAsync() is { Length: > 0 } message)
        {
            await ShowText(message);
        }
    }
}
