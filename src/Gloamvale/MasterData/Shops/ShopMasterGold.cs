using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record, Kind((int)ShopMasterType.Gold)]
public sealed partial class ShopMasterGold : ShopMaster
{
    [Field(3)] public SellingType SellingType { get; set; }

    [Field(4)] public UnlockConditionDungeon? UnlockCondition { get; set; }

    [Field(5)] public RewardItem Item { get; set; }

    [Field(6)] public int SellingPrice { get; set; }

    public int? Offense => Item.ItemMaster?.GetOffense(Item.Value);

    public int? Defense => Item.ItemMaster?.GetDefense(Item.Value);

    public override IEnumerable<RewardItem> GetRewardItems() => [Item];
}
