using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)ItemGuideConditionType.MasterId)]
public sealed partial class ItemGuideConditionMasterId : ItemGuideCondition
{
    [Field(0), RefersTo(typeof(ItemMaster))] public int[]? ItemMasterIds { get; set; }
}
