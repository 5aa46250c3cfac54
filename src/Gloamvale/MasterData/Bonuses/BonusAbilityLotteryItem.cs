using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record]
public sealed partial class BonusAbilityLotteryItem
{
    [Field(0)] public Ability Ability { get; set; }

    /// <summary>Per 10,000; what the table leaves over draws nothing.</summary>
    [Field(1)] public int Probability { get; set; }
}
