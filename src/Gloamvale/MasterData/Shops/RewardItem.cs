using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>An item to be given, with its value.</summary>
[Record(Dependent = true)]
public sealed partial class RewardItem
{
    [Field(0), RefersTo(typeof(ItemMaster))] public int ItemMasterId { get; set; }

    [Field(1)] public int Value { get; set; }
}
