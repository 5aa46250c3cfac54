/*
 * Wraps an enum that also serves as its key.
 */
using GeneratedCommon;

namespace PvCommon.Tests.Records;

[Record(Key = nameof(Type), Wraps = nameof(Type))]
public sealed partial class Sign
{
    [Field(0)] public SellingType Type { get; set; }
}
