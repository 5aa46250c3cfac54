using System.Collections;

namespace InGame;

/// <content>A run is saved at every floor and at some turns' ends, and goes on from there.</content>
public sealed partial class MainSystem
{
    /// <summary>Leaves the run without a result.</summary>
    public void QuitDungeon(bool isSaveInterruptionData)
    {
        if (isSaveInterruptionData)
        {
            SaveInterruptionData(ToInterruptionData());
        }
        else
        {
            _interruptionManager.Delete();
        }

        ResultAdventureAsync();
    }

    public DungeonInterruptionData ToInterruptionData()
    {
        var data = _dungeon.ToInterruptionData();
        var enemyHouse = _floor.GetEnemyHouseRoom();
        data.Version = Player.SaveDataVersion;
        data.ElapsedTime = _playTimer.ElapsedSeconds;
        data.EnemyHouseRoomNo = enemyHouse?.Id;
        data.EnemyHouseVisited = enemyHouse is { IsEntered: true };
        data.Minimap = _floor.GetMinimapInterruptionData();
        data.ItemInterruptionDataArray = [.. _fieldItems.Select(item => item.ToInterruptionData())];
        data.TrapInterruptionDataArray = [.. _fieldTraps.Select(trap => trap.ToInterruptionData())];
        data.TipsInterruptionDataArray = [.. _fieldTips.Select(tips => tips.ToInterruptionData())];
        data.PlayerInterruptionData = Player.ToInterruptionData(ReplayManager, isGameResult: false, isRatedTimeAttackCleared: false);
        data.EnemyInterruptionDataArray = [.. _enemies.Select(enemy => enemy.ToInterruptionData())];
        data.EnemyAchievements = _dungeonAchievementRecorder.ToEnemyAchievementInterruptionData();
        data.ItemAchievements = _dungeonAchievementRecorder.ToItemAchievementInterruptionData();
        data.EnemyCrystalDropCountdownCounter = _enemyCrystalDropCountdownManager.Counter;
        data.TurnStartEvent = _turnStartEvent == TurnStartEvent.None ? null : _turnStartEvent;
        return data;
    }

    /// <summary>Only between two turns of a dungeon's floor.</summary>
    internal void SaveInterruptionData(DungeonInterruptionData data)
    {
        if (FloorNumber > 0)
        {
            _interruptionManager.Save(data, ReplayManager);
        }
    }

    /// <summary>The program may be about to end. Whatever window is open, the player's next act hasn't begun.</summary>
    private void SaveBetweenActs()
    {
        var isPlayersMove = _gameState is GameState.WaitInput or GameState.ChangeInDirection or GameState.DisplayMinimap
            or GameState.ConfirmStairsDialog or GameState.DisplayItemWindow or GameState.DisplayDialog
            or GameState.DisplayFootItemCommandWindow or GameState.DisplayFootTrapCommandWindow;
        if (isPlayersMove && _dungeonResultManager is { IsInterrupted: true })
        {
            SaveInterruptionData(ToInterruptionData());
        }
    }

    private IEnumerator OnContinueFromInterruptionData()
    {
        if (IsInvalidFloorSituation())
        {
            yield return LeaveInvalidFloor();
            yield break;
        }

        if (ReplayManager.IsRecording && _dungeon.DungeonTurnCount == 1)
        {
            // The program may have ended between the run's first save and this.
            TakeItemsFromHome();
        }

        if (NeedsPlayOpeningEvent(isContinueFromInterruptionData: true))
        {
            yield return ContinueOpening();
        }
        else if (Player.Hp > 0)
        {
            ChangeGameState(GameState.TurnStart);
        }
        else
        {
            yield return _death.StartPlayerDeath();
        }
    }

    /// <summary>The items go home; the run can't be saved.</summary>
    private IEnumerator LeaveInvalidFloor()
    {
        if (IsReplaying)
        {
            yield return _replay.TerminateMismatchedReplay();
            yield break;
        }

        yield return ShowText(TermDefinition.Continuation.ValidationError);
        _interruptionManager.Abandon(_model.DungeonModel);
        yield return ResultAdventureAsync();
    }

    private IEnumerator ContinueOpening()
    {
        yield return new DungeonOpeningEvent(Player, NavigationToken).RunEventAsync(this);
        if (_model.DungeonModel.IsOpeningRead)
        {
            GiveUpDungeon();
            yield break;
        }

        _model.DungeonModel.SetOpeningRead();
        CleanupOpeningEvent();
        yield return new WaitForSeconds(1.2f);
        yield return ShowTipsUnderfoot();
        ChangeGameState(GameState.TurnStart);
    }
}
