/*
 * Holds the weighted abilities for one rank; a draw walks them in order.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
public sealed partial class BonusAbilityLotteryTable
{
    [Field(0)] public int Rank { get; set; }

    [Field(1, ArrayRequired = true)] public BonusAbilityLotteryItem[] Items { get; set; }
}
