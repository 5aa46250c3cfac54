using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <content>
/// The player's way through rooms and passages: the first of each pair when a step starts, the second when it has ended.
/// </content>
public sealed partial class MainSystem
{
    public void OnRoomEntering(Room room, Loc playerNextLoc, bool isRestoreFromInterruption)
    {
        DiscoverItems(room.IsInside);
        UpdateEnemyVisible(room, playerNextLoc);
        UpdateFieldItemVisible();
        _floor.Map.MappingModel.VisitRoom(room, IsPlayerBlindness);
    }

    /// <summary>Wakes who sleeps lightly.</summary>
    public void OnRoomEntered(Room room, Loc playerLoc, bool isRestoreFromInterruption)
    {
        if (FloorNumber < 1 || isRestoreFromInterruption)
        {
            return;
        }

        var isFirstTime = !room.IsEntered;
        room.Enter();
        if (room.IsEnemyHouse && isFirstTime)
        {
            OnEnemyHouseEntered(room);
        }
        else if (IsTutorialDungeon && FloorNumber == 1)
        {
            if (!_floor.IsStairsRoom(room))
            {
                WakeUp(CollectEnemyInRoom(room));
            }
        }
        else if (IsPuzzleDungeon)
        {
            WakeUp(CollectEnemyInRoom(room).Where(enemy => enemy.StrategyType != StrategyType.Sleep));
        }
        else
        {
            foreach (var enemy in CollectEnemyInRoom(room))
            {
                enemy.WakeUpLightSleepIf(DungeonSettingMaster.EnemyWakeUpProbabilityOnRoomEntered, Random);
            }
        }
    }

    public void OnRoomExiting(Room room, Loc playerNextLoc)
    {
        UpdateEnemyVisible(null, playerNextLoc);
        _floor.Map.MappingModel.VisitPassage(playerNextLoc, IsPlayerBlindness);
    }

    public void OnRoomExited(Room room, Loc playerLoc)
    {
    }

    public void OnRoomMoving(Room room, Loc playerNextLoc) => UpdateEnemyVisible(room, playerNextLoc);

    public void OnRoomMoved(Room room, Loc playerLoc)
    {
    }

    public void OnPassageMoving(Loc playerNextLoc, bool isRestoreFromInterruption)
    {
        UpdateEnemyVisible(null, playerNextLoc);
        DiscoverItems(playerNextLoc.IsNeighbor);
        _floor.Map.MappingModel.VisitPassage(playerNextLoc, IsPlayerBlindness);
    }

    public void OnPassageMoved(Loc playerLoc, bool isRestoreFromInterruption)
    {
    }

    private static void WakeUp(IEnumerable<Enemy> enemies)
    {
        foreach (var enemy in enemies)
        {
            enemy.RemoveStatusSleepFamily();
            enemy.FinishAct();
        }
    }

    private void OnEnemyHouseEntered(Room room)
    {
        Message(TermDefinition.DungeonPage.EnemyHouse);
        this.Play(Musics.BgmEnemyHouse);
        foreach (var enemy in CollectEnemyInRoom(room))
        {
            enemy.WakeUpLightSleepIf(100, Random);
            enemy.PlayWalk(Player.IsStatus(StatusType.Stealth) ? Dir.S : enemy.Toward(Player));
        }

        RevealFloorEnemyAll();
        if (IsActRunning)
        {
            ReserveHelpIf(GameState.Act, HelpIdGetter.EnemyHouseEntered);
        }
    }
}
