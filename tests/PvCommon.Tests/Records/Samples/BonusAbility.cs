/*
 * Places an optional Ability one level below an Item.
 */
using GeneratedCommon;

namespace PvCommon.Tests.Records;

[Record]
public sealed partial class BonusAbility
{
    [Field(0)] public int CorrectedRank { get; set; }

    [Field(1)] public Ability? Ability { get; set; }
}
