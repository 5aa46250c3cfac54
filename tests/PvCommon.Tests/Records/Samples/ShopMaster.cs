/*
 * Holds the fields shared by the shop kinds at indices 0 to 2, and the discriminator picks the
 * derived class when reading.
 */
using GeneratedCommon;

namespace PvCommon.Tests.Records;

[Record(Key = nameof(Id), Dependent = true)]
[Family(typeof(ShopMasterGold), typeof(ShopMasterMedal), typeof(ShopMasterReserved), Discriminator = typeof(ShopMasterType))]
public abstract partial class ShopMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public int Order { get; set; }

    [Field(2)] public string? Memo { get; set; }

    public bool IsNew { get; set; } = true;
}
