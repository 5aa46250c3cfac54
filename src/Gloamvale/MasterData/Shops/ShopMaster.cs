using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>An entry of the shops at home.</summary>
[Record(Key = nameof(Id), Dependent = true)]
[Family(typeof(ShopMasterGold), typeof(ShopMasterMedal), typeof(ShopMasterReserved), Discriminator = typeof(ShopMasterType))]
public abstract partial class ShopMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public int Order { get; set; }

    [Field(2)] public string? Memo { get; set; }

    /// <summary>Whether the player has never seen the entry; set each time the shop is listed.</summary>
    public bool IsNew { get; set; }

    public virtual IEnumerable<RewardItem> GetRewardItems() => [];
}
