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

    /// <summary>
    /// What the dungeon itself knows; the run adds its floor and who is on it. Snapshots stay in memory while the run goes
    /// on, so the record shares nothing with it.
    /// </summary>
    public DungeonInterruptionData ToInterruptionData()
    {
        var randomState = new byte[Random.StateLength];
        Random.SaveState(randomState, 0);
        return new DungeonInterruptionData
        {
            DungeonId = Id,
            GameLogicRandomState = randomState,
            FloorGenerationRandomSeed = FloorGenerationRandomSeed,
            DungeonTurnCount = DungeonTurnCount,
            FloorTurnCount = FloorTurnCount,
            FloorNumber = FloorNumber,
            LapRecordsSeconds = LapRecordsSeconds?.Copy(),
            IsStartFromCheckpoint = IsStartFromCheckpoint,
            InitialItemIdCounter = InitialItemIdCounter,
            ItemIdCounter = DungeonItemFactory.GetItemIdCounter(),
            PlayerCharacterMasterId = CharacterMaster.Id,
        };
    }
}
