using GeneratedCommon;
using MessagePack;

namespace Benchmarks.Records;

[Record, Fast, MessagePackObject]
public sealed partial class StoredAbility
{
    [Field(0), Key(0)] public int CorrectedRank { get; set; }

    [Field(1), Key(1)] public int? AbilityId { get; set; }
}
