/*
 * Lists one item that an enemy may drop. Weights are relative: items of 30 and 10 for the same
 * enemy come up three times and once in four.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Key = nameof(Id), Dependent = true)]
public sealed partial class EnemyDropItemMaster
{
    [Field(0)] public int Id { get; set; }

    [Field(1), RefersTo(typeof(EnemyMaster))] public int EnemyId { get; set; }

    [Field(2), RefersTo(typeof(ItemMaster))] public int ItemId { get; set; }

    /// <summary>A weight among the enemy's items.</summary>
    [Field(3)] public int Probability { get; set; }

    [Field(4)] public string? Memo { get; set; }
}
