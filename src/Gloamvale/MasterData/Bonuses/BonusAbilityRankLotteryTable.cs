using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
public sealed partial class BonusAbilityRankLotteryTable
{
    /// <summary>How many floors it covers, counted on from the table before it.</summary>
    [Field(0)] public int MaxFloor { get; set; }

    [Field(1, ArrayRequired = true)] public BonusAbilityRankLotteryItem[] Items { get; set; }
}
