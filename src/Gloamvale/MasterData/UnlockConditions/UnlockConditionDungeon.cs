using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)UnlockConditionType.Dungeon)]
public sealed partial class UnlockConditionDungeon : UnlockCondition
{
    [Field(0), RefersTo(typeof(DungeonMaster))] public int DungeonMasterId { get; set; }

    [Field(1)] public int Count { get; set; }
}
