/*
 * Adds an array of rewards, whose entries may be null.
 */
using GeneratedCommon;

namespace PvCommon.Tests.Records;

[Record, Kind((int)ShopMasterType.Medal)]
public sealed partial class ShopMasterMedal : ShopMaster
{
    [Field(3)] public RewardItem?[]? Items { get; set; }
}
