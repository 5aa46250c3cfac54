/*
 * Adds the gold kind's fields from index 3, since 0 to 2 belong to ShopMaster and count as its
 * own.
 */
using GeneratedCommon;

namespace PvCommon.Tests.Records;

[Record, Kind((int)ShopMasterType.Gold)]
public sealed partial class ShopMasterGold : ShopMaster
{
    [Field(3)] public SellingType SellingType { get; set; }

    [Field(4)] public UnlockCondition? UnlockCondition { get; set; }

    [Field(5)] public RewardItem? Item { get; set; }

    [Field(6)] public int SellingPrice { get; set; }
}
