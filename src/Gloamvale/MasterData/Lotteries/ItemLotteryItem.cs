using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Dependent = true)]
public sealed partial class ItemLotteryItem
{
    [Field(0), RefersTo(typeof(ItemMaster))] public int ItemMasterId { get; set; }

    /// <summary>A weight within the list.</summary>
    [Field(1)] public int Probability { get; set; }
}
