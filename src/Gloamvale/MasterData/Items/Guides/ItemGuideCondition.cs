using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Dependent = true)]
[Family(typeof(ItemGuideConditionCategory), typeof(ItemGuideConditionMasterId), Discriminator = typeof(ItemGuideConditionType))]
public abstract partial class ItemGuideCondition;
