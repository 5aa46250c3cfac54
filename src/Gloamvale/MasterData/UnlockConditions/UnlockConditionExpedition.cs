using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)UnlockConditionType.Expedition)]
public sealed partial class UnlockConditionExpedition : UnlockCondition
{
    [Field(0), RefersTo(typeof(ExpeditionMaster))] public int ExpeditionMasterId { get; set; }

    [Field(1)] public int Count { get; set; }
}
