using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)ItemGuideConditionType.MasterId)]
public sealed partial class ItemGuideConditionMasterId : ItemGuideCondition
{
    [Field(0)] public int[]? ItemMasterIds { get; set; }

    public IEnumerable<ItemMaster?>? ItemMasters => ItemMasterIds?.Select(id => MasterRepository.GetItem(id));
}
