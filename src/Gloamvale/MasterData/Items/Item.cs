using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>An item that the player owns outside a run.</summary>
[Record(Key = nameof(Id), Dependent = true)]
public sealed partial class Item
{
    [Field(0)] public int Id { get; set; }

    [Field(1), RefersTo(typeof(ItemMaster))] public int ItemMasterId { get; set; }

    [Field(2)] public int Value { get; set; }

    [Field(3)] public BonusAbility? BonusAbility { get; set; }

    [Field(4)] public bool IsCursed { get; set; }

    public int? Offense => KnownItemMaster.GetOffense(Value);

    public int? Defense => KnownItemMaster.GetDefense(Value);

    public int SellingPrice => KnownItemMaster.GetSellingPrice(Value);

    internal ItemMaster KnownItemMaster =>
        ItemMaster ?? throw new InvalidOperationException($"Item {Id} is of the kind {ItemMasterId}, which the item table doesn't have.");
}
