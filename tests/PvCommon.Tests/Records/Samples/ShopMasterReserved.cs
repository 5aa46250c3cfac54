/*
 * Describes a dropped kind, whose entries are skipped when read.
 */
using GeneratedCommon;

namespace PvCommon.Tests.Records;

[Record, Kind(2, Dropped = true)]
public sealed partial class ShopMasterReserved : ShopMaster
{
    [Field(3)] private int[]? Numbers { get; set; }
}
