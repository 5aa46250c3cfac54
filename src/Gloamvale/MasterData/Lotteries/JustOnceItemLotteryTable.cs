using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>Rewards that each come once.</summary>
[Record(Dependent = true)]
public sealed partial class JustOnceItemLotteryTable
{
    /// <summary>Per 10,000.</summary>
    [Field(0)] public int Probability { get; set; }

    [Field(1, ArrayRequired = true)] public ItemLotteryItem[] Rewards { get; set; }

    [Field(2)] public int? DramaMasterId { get; set; }
}
