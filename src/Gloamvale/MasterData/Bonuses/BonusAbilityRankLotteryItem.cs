using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
public sealed partial class BonusAbilityRankLotteryItem
{
    /// <summary>How far above the item's own rank its bonus ability is drawn.</summary>
    [Field(0)] public int Value { get; set; }

    /// <summary>In percent.</summary>
    [Field(1)] public int Probability { get; set; }
}
