using GeneratedCommon;
using MessagePack;

namespace Benchmarks.Records;

/// <summary>An owned item as the save file holds it, known to both libraries.</summary>
[Record, Fast, MessagePackObject]
public sealed partial class StoredItem
{
    [Field(0), Key(0)] public int Id { get; set; }

    [Field(1), Key(1)] public int ItemMasterId { get; set; }

    [Field(2), Key(2)] public int Value { get; set; }

    [Field(3), Key(3)] public StoredAbility? BonusAbility { get; set; }

    [Field(4), Key(4)] public bool IsCursed { get; set; }
}
