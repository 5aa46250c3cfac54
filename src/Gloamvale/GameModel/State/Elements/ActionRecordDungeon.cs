using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)ActionRecordType.Dungeon)]
public sealed partial class ActionRecordDungeon : ActionRecord
{
    [Field(3)] public int FailCount { get; set; }

    /// <summary>Clears from the first floor without any item from home.</summary>
    [Field(4)] public int SpecialAchievedCount { get; set; }

    [Field(5)] public int SpecialAchievedCountFromCheckpoint { get; set; }

    [Field(6)] public int TotalPlayCount { get; set; }

    /// <summary>The deepest floor completed in any run.</summary>
    [Field(7)] public int CompletedFloorNumber { get; set; }

    /// <summary>What the player has done without in any clear; not set before the first such clear.</summary>
    [Field(8)] public SealType? Sealed { get; set; }
}
