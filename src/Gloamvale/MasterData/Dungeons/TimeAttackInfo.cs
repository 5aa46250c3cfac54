/*
 * Sets a time attack's target in seconds and the gift tied to it.
 */
using GeneratedCommon;

namespace Pelvane.Gloamvale;

[Record(Dependent = true)]
public sealed partial class TimeAttackInfo
{
    [Field(0)] public int TargetSeconds { get; set; }

    [Field(1), RefersTo(typeof(GiftMaster))] public int GiftMasterId { get; set; }
}
