/*
 * Holds an amount under its Id, as a map value in the hierarchy test.
 */
using GeneratedCommon;

namespace PvCommon.Tests.Inventory;

[Record(Key = nameof(Id)), Fast]
public sealed partial class Crop
{
    [Field(0)] public int Id { get; set; }

    [Field(1)] public int Amount { get; set; }
}
