using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>The bonus abilities for one category of items.</summary>
[Record(Key = nameof(Type))]
public sealed partial class BonusAbilityLotteryMaster
{
    [Field(0)] public ItemCategoryType Type { get; set; }

    [Field(1, ArrayRequired = true)] public BonusAbilityLotteryTable[] LotteryTables { get; set; }
}
