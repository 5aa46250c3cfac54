using GeneratedCommon;
using InGame;

namespace Pelvane.Gloamvale;

/// <summary>A whole run between two turns.</summary>
[Record(Dependent = true)]
public sealed partial class DungeonInterruptionData
{
    [Field(0)] public int Version { get; set; }

    [Field(1)] public int DungeonId { get; set; }

    /// <summary>The state of the generator that decides the game.</summary>
    [Field(2)] public byte[]? GameLogicRandomState { get; set; }

    /// <summary>The floors and the names of unknown items are made from it again.</summary>
    [Field(3)] public int FloorGenerationRandomSeed { get; set; }

    [Field(4)] public int DungeonTurnCount { get; set; }

    [Field(5)] public int FloorTurnCount { get; set; }

    [Field(6)] public int FloorNumber { get; set; }

    /// <summary>In seconds.</summary>
    [Field(7)] public int ElapsedTime { get; set; }

    /// <summary>When each floor was left; only in a race against time.</summary>
    [Field(8)] public int[]? LapRecordsSeconds { get; set; }

    [Field(9)] public bool IsStartFromCheckpoint { get; set; }

    [Field(10)] public int? EnemyHouseRoomNo { get; set; }

    [Field(11)] public bool EnemyHouseVisited { get; set; }

    /// <summary>A bit for every passage cell, row by row, then a word with a bit for every room.</summary>
    [Field(12)] public int[] Minimap { get; set; }

    /// <summary>Items with lower ids came from home.</summary>
    [Field(13)] public int InitialItemIdCounter { get; set; }

    [Field(14)] public int ItemIdCounter { get; set; }

    [Field(15)] public ItemInterruptionData[] ItemInterruptionDataArray { get; set; }

    [Field(16)] public TrapInterruptionData[] TrapInterruptionDataArray { get; set; }

    [Field(17)] public TipsInterruptionData[] TipsInterruptionDataArray { get; set; }

    [Field(18)] public int PlayerCharacterMasterId { get; set; }

    [Field(19)] public PlayerInterruptionData? PlayerInterruptionData { get; set; }

    /// <summary>In the order in which they move.</summary>
    [Field(20)] public EnemyInterruptionData[] EnemyInterruptionDataArray { get; set; }

    /// <summary>For each enemy its id in 8 bits, the killed in 16, the crystals in 7, and whether one was tamed.</summary>
    [Field(21)] public int[] EnemyAchievements { get; set; }

    [Field(22)] public int[] ItemAchievements { get; set; }

    [Field(23)] public int? EnemyCrystalDropCountdownCounter { get; set; }

    /// <summary>Differs from save to save, so that other files can name the one that they belong to.</summary>
    [Field(24)] public long? Stamp { get; set; }

    /// <summary>The scene that comes next.</summary>
    [Field(25)] public TurnStartEvent? TurnStartEvent { get; set; }
}
