using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)ShopMasterType.Medal)]
public sealed partial class ShopMasterMedal : ShopMaster
{
    [Field(3)] public RewardItem Item { get; set; }

    [Field(4), RefersTo(typeof(ProductMaster))] public int ProductMasterId { get; set; }

    public override IEnumerable<RewardItem> GetRewardItems() => [Item];
}
