/*
 * Models a shop: a Street holds ShopMaster entries, each stored with a discriminator that selects
 * gold, medal or a dropped kind. The three family fields take indices 0 to 2, so each kind numbers
 * its own from 3. Records marked Dependent take part when With hands down a repository.
 */
using GeneratedCommon;

namespace PvCommon.Tests.Records;

public enum SellingType
{
    Anytime,
    JustOnce,
}

/// <summary>
/// The numbers are stored as discriminators, so existing members must keep their values.
/// </summary>
public enum ShopMasterType
{
    Gold,
    Medal,
}

[Record(Key = nameof(Id), Dependent = true)]
[Family(typeof(ShopMasterGold), typeof(ShopMasterMedal), typeof(ShopMasterReserved), Discriminator = typeof(ShopMasterType))]
public abstract partial class ShopMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public int Order { get; set; }

    [Field(2)] public string? Memo { get; set; }

    /// <summary>
    /// Has no field index and so is not stored.
    /// </summary>
    public bool IsNew { get; set; } = true;
}

[Record, Kind((int)ShopMasterType.Gold)]
public sealed partial class ShopMasterGold : ShopMaster
{
    [Field(3)] public SellingType SellingType { get; set; }

    [Field(4)] public UnlockCondition? UnlockCondition { get; set; }

    [Field(5)] public RewardItem? Item { get; set; }

    [Field(6)] public int SellingPrice { get; set; }
}

[Record, Kind((int)ShopMasterType.Medal)]
public sealed partial class ShopMasterMedal : ShopMaster
{
    [Field(3)] public RewardItem?[]? Items { get; set; }
}

[Record, Kind(2, Dropped = true)]
public sealed partial class ShopMasterReserved : ShopMaster
{
    /// <summary>
    /// Keeps the layout of the dropped kind described, though reading such an entry yields no
    /// object.
    /// </summary>
    [Field(3)] private int[]? Numbers { get; set; }
}

[Record]
public sealed partial class UnlockCondition
{
    [Field(0)] public int DungeonId { get; set; }
}

[Record(Dependent = true)]
public sealed partial class RewardItem
{
    [Field(0)] public int ItemMasterId { get; set; }

    [Field(1)] public int Value { get; set; }
}

[Record(Dependent = true)]
public sealed partial class Street
{
    [Field(0)] public ShopMaster? Best { get; set; }

    [Field(1)] public ShopMaster?[]? Shops { get; set; }
}

/// <summary>A record whose author sets values that a file may leave out.</summary>
[Record(Constructor = false)]
public sealed partial class Volume
{
    /// <summary>
    /// Takes the place of the generated constructor, which the attribute turns off.
    /// </summary>
    public Volume() => (Music, Effects) = (1, 1);

    /// <summary>
    /// Is stored under the key bgm in JSON, not under its property name.
    /// </summary>
    [Field(0, Name = "bgm")] public double Music { get; set; }

    [Field(1)] public double? Effects { get; set; }
}
