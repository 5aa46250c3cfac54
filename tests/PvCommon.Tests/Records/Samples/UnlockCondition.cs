/*
 * Is not Dependent, unlike the reward beside it in ShopMasterGold.
 */
using GeneratedCommon;

namespace PvCommon.Tests.Records;

[Record]
public sealed partial class UnlockCondition
{
    [Field(0)] public int DungeonId { get; set; }
}
