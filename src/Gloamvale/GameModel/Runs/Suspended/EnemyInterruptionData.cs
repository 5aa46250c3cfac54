using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)CharacterInterruptionDataType.EnemyInterruptionData)]
public sealed partial class EnemyInterruptionData : CharacterInterruptionData
{
    [Field(5)] public int EnemyId { get; set; }

    [Field(6)] public int OffenseCorrection { get; set; }

    /// <summary>The cell it heads for; 0 when it follows nothing.</summary>
    [Field(7)] public int FollowLoc { get; set; }

    [Field(8)] public StrategyType StrategyType { get; set; }

    [Field(9)] public ItemInterruptionData? StolenItem { get; set; }

    /// <summary>Whether its own item is gone, so that it drops no other.</summary>
    [Field(10)] public bool IsLooted { get; set; }

    [Field(11)] public int ExpBonus { get; set; }
}
