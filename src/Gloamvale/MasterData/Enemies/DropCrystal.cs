/*
 * Gives the crystal an enemy may drop; with a Probability of 0, EnemyMaster.IsDropCrystal is
 * false.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Dependent = true)]
public sealed partial class DropCrystal
{
    /// <summary>In percent.</summary>
    [Field(0)] public int Probability { get; set; }

    [Field(1), RefersTo(typeof(ItemMaster))] public int ItemMasterId { get; set; }
}
