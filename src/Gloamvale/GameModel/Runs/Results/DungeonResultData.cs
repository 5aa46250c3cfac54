using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>What is needed to bring a finished run home, kept until that has happened.</summary>
[Record(Dependent = true)]
public sealed partial class DungeonResultData
{
    [Field(0)] public int Version { get; set; }

    [Field(1)] public DungeonResultType ResultType { get; set; }

    [Field(2)] public int DungeonId { get; set; }

    [Field(3)] public int DungeonTurnCount { get; set; }

    [Field(4)] public int FloorTurnCount { get; set; }

    [Field(5)] public int FloorNumber { get; set; }

    /// <summary>In seconds.</summary>
    [Field(6)] public int ElapsedTime { get; set; }

    [Field(7)] public int[]? LapRecordsSeconds { get; set; }

    [Field(8)] public bool IsStartFromCheckpoint { get; set; }

    [Field(9)] public string ResultOutlineMessage { get; set; }

    [Field(10)] public Item[]? UsedItems { get; set; }

    [Field(11)] public int PlayerCharacterMasterId { get; set; }

    [Field(12)] public PlayerInterruptionData PlayerInterruptionData { get; set; }

    [Field(13)] public GalleryAchievement[] GalleryAchievements { get; set; }

    /// <summary>Items with lower ids came from home.</summary>
    [Field(14)] public int InitialItemIdCounter { get; set; }

    [Field(15)] public DungeonReplayData DungeonReplayData { get; set; }

    /// <summary>When the run ended. No other run has the same.</summary>
    [Field(16)] public DateTimeOffset Date { get; set; }

    public bool IsTutorial => MasterRepository.GetDungeon(DungeonId) is { IsTutorial: true };
}
