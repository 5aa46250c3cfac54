/*
 * Receives the repository from the record that holds it.
 */
using GeneratedCommon;

namespace PvCommon.Tests.Records;

[Record(Dependent = true)]
public sealed partial class RewardItem
{
    [Field(0)] public int ItemMasterId { get; set; }

    [Field(1)] public int Value { get; set; }
}
