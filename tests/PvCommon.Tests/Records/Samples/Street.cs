/*
 * Holds shops singly and in an array, for tests of nesting.
 */
using GeneratedCommon;

namespace PvCommon.Tests.Records;

[Record(Dependent = true)]
public sealed partial class Street
{
    [Field(0)] public ShopMaster? Best { get; set; }

    [Field(1)] public ShopMaster?[]? Shops { get; set; }
}
