using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>What a character wears on the head.</summary>
[Record(Key = nameof(CharacterMasterId), Dependent = true)]
public sealed partial class EquippedHeadgear
{
    [Field(0)] public int CharacterMasterId { get; set; }

    [Field(1), RefersTo(typeof(ItemMaster))] public int ItemMasterId { get; set; }
}
