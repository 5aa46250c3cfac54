using Pelvane.Gloamvale;

namespace InGame;

/// <content>A run as it is saved between two turns.</content>
public sealed partial class Dungeon
{
    public static Dungeon FromInterruptionData(DungeonInterruptionData data, MasterRepository masters)
    {
        var setting = masters.DungeonSettingMaster;
        var dungeon = new Dungeon(
            masters.Dungeons.First(master => master.Id == data.DungeonId),
            masters.Characters.First(master => master.Id == data.PlayerCharacterMasterId),
            masters.Items,
            masters.Aliass.First(),
            data.InitialItemIdCounter,
            data.FloorGenerationRandomSeed,
            data.GameLogicRandomState,
            setting.ActionLimitInfos,
            setting.GuardianEvents,
            data.IsStartFromCheckpoint)
        {
            DungeonTurnCount = data.DungeonTurnCount,
            FloorTurnCount = data.FloorTurnCount,
        };
        dungeon.SetFloorNumber(data.FloorNumber);
        foreach (var (index, seconds) in (data.LapRecordsSeconds ?? []).Take(dungeon.FloorCount).Index())
        {
            dungeon.SetLapRecordSeconds(index + 1, seconds);
        }

        DungeonItemFactory.Initialize(data.ItemIdCounter, dungeon.AliasMaker);
        return dungeon;
    }

    /// <summary>Snapshots stay in memory while the run goes on, so the record shares nothing with it.</summary>
    public DungeonInterruptionData ToInterruptionData(
        Player player,
        IEnumerable<Enemy> enemies,
        IEnumerable<FieldItemContentModel> fieldItems,
        IEnumerable<FieldTrap> fieldTraps,
        IEnumerable<FieldTips> fieldTips,
        Floor floor,
        ReplayManager replayManager,
        PlayTimer playTimer,
        DungeonAchievementRecorder achievementRecorder,
        EnemyCrystalDropCountdownManager crystalDropCountdown)
    {
        var randomState = new byte[Random.StateLength];
        Random.SaveState(randomState, 0);
        var enemyHouse = floor.GetEnemyHouseRoom();
        return new DungeonInterruptionData
        {
            Version = player.SaveDataVersion,
            DungeonId = Id,
            GameLogicRandomState = randomState,
            FloorGenerationRandomSeed = FloorGenerationRandomSeed,
            DungeonTurnCount = DungeonTurnCount,
            FloorTurnCount = FloorTurnCount,
            FloorNumber = FloorNumber,
            ElapsedTime = playTimer.ElapsedSeconds,
            LapRecordsSeconds = LapRecordsSeconds?.Copy(),
            IsStartFromCheckpoint = IsStartFromCheckpoint,
            EnemyHouseRoomNo = enemyHouse?.Id,
            EnemyHouseVisited = enemyHouse is { IsEntered: true },
            Minimap = floor.GetMinimapInterruptionData(),
            InitialItemIdCounter = InitialItemIdCounter,
            ItemIdCounter = DungeonItemFactory.GetItemIdCounter(),
            ItemInterruptionDataArray = [.. fieldItems.Select(item => item.ToInterruptionData())],
            TrapInterruptionDataArray = [.. fieldTraps.Select(trap => trap.ToInterruptionData())],
            TipsInterruptionDataArray = [.. fieldTips.Select(tips => tips.ToInterruptionData())],
            PlayerCharacterMasterId = CharacterMaster.Id,
            PlayerInterruptionData = player.ToInterruptionData(replayManager, isGameResult: false, isRatedTimeAttackCleared: false),
            EnemyInterruptionDataArray = [.. enemies.Select(enemy => enemy.ToInterruptionData())],
            EnemyAchievements = achievementRecorder.ToEnemyAchievementInterruptionData(),
            ItemAchievements = achievementRecorder.ToItemAchievementInterruptionData(),
            EnemyCrystalDropCountdownCounter = crystalDropCountdown.Counter,
        };
    }
}
