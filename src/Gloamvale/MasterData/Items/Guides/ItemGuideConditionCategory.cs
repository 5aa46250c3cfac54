using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)ItemGuideConditionType.Category)]
public sealed partial class ItemGuideConditionCategory : ItemGuideCondition
{
    [Field(0)] public ItemCategoryType ItemCategory { get; set; }
}
