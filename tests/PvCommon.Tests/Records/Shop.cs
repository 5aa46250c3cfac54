using GeneratedCommon;
using GeneratedCommon.CommonTypes;
using PvCommon.Tests.Records;

[assembly: RecordRepository(typeof(Warehouse))]

namespace PvCommon.Tests.Records;

public class Warehouse
{
    public string Name { get; init; } = "";
}

public sealed class CachedWarehouse : Warehouse;

public enum SellingType
{
    Anytime,
    JustOnce,
}

public enum ShopMasterType
{
    Gold,
    Medal,
    Reserved,
}

[Alias<int>(Key = true)]
public partial struct ItemId;

[Record(Key = nameof(Id), Dependent = true)]
[Family(typeof(ShopMasterGold), typeof(ShopMasterMedal), typeof(ShopMasterReserved), Discriminator = typeof(ShopMasterType))]
public abstract partial class ShopMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public int Order { get; set; }

    [Field(2)] public string? Memo { get; set; }

    public bool IsNew { get; set; } = true;
}

[Record, Kind((int)ShopMasterType.Gold)]
public partial class ShopMasterGold : ShopMaster
{
    [Field(3)] public SellingType SellingType { get; set; }

    [Field(4)] public UnlockCondition? UnlockCondition { get; set; }

    [Field(5)] public RewardItem? Item { get; set; }

    [Field(6)] public int SellingPrice { get; set; }
}

[Record, Kind((int)ShopMasterType.Medal)]
public partial class ShopMasterMedal : ShopMaster
{
    [Field(3)] public RewardItem?[]? Items { get; set; }
}

[Record, Kind((int)ShopMasterType.Reserved, Dropped = true)]
public partial class ShopMasterReserved : ShopMaster
{
    [Field(3)] private int[]? Numbers { get; set; }
}

[Record]
public partial class UnlockCondition
{
    [Field(0)] public ItemId Item { get; set; }

    [Field(1)] public ItemId? Other { get; set; }

    [Field(2)] public SellingType? SellingType { get; set; }

    [Field(3)] public DateTimeOffset Since { get; set; }

    [Field(4)] public Color? Color { get; set; }

    [Field(5)] public ItemId[]? Items { get; set; }
}

[Record(Dependent = true)]
public partial class RewardItem
{
    [Field(0)] public int ItemMasterId { get; set; }

    [Field(1)] public int Value { get; set; }
}
