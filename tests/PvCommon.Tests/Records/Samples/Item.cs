/*
 * Is identified by its Id and holds a nested record, so reading one also covers a record within a
 * record.
 */
using GeneratedCommon;

namespace PvCommon.Tests.Records;

[Record(Key = nameof(Id))]
public sealed partial class Item
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public int ItemMasterId { get; set; }

    [Field(2)] public int Value { get; set; }

    [Field(3)] public BonusAbility? BonusAbility { get; set; }

    [Field(4)] public bool IsCursed { get; set; }
}
