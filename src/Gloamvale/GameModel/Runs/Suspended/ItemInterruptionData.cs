using GeneratedCommon;

namespace Pelvane.Gloamvale;

/// <summary>An item on a suspended floor, in the player's bag, or with the enemy that stole it.</summary>
[Record(Dependent = true)]
public sealed partial class ItemInterruptionData
{
    [Field(0)] public Item Item { get; set; }

    /// <summary>Its cell; 0 when somebody carries it.</summary>
    [Field(1)] public int Loc { get; set; }

    [Field(2)] public bool IsDiscovered { get; set; }

    /// <summary>The enemy that only looks like this item.</summary>
    [Field(3)] public int? MimicEnemyId { get; set; }

    [Field(4)] public ItemIdentificationState ItemIdentificationState { get; set; }

    /// <summary>An ability that ends with the run.</summary>
    [Field(5)] public Ability? TemporaryAbility { get; set; }
}
