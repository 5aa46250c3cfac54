/*
 * Plays a throw from the bag, or a refusal when the item is cursed and worn, and takes the item
 * out of the bag once a throw has finished.
 */
using System.Collections;

namespace InGame;

/// <summary>Throws something from the bag.</summary>
public sealed class ActPlayerThrowItem(Player player, DungeonItem item, FindFrontResult findFrontResult, bool isHitFeedInReplay)
    : ActPlayerThrowItemBase(player, item, findFrontResult, isHitFeedInReplay)
{
    /// <summary>
    /// Read once at construction, so that Run and OnFinished decide alike even if the equipment
    /// changes between them.
    /// </summary>
    private readonly bool _isCursedEquipmentItem = item.IsCursed && player.IsEquipItem(item);

    public override PlayerActRecord ToPlayerActRecord() =>
        CreateRecord(PlayerActType.ThrowOwnItem2, Item.Id, IsHitFeed ? 1 : 0);

    protected override IEnumerator Run(MainSystem sys) => _isCursedEquipmentItem ? RefuseCursedItem(sys) : ThrowItemInternal(sys);

    protected override void OnFinished(MainSystem sys)
    {
        if (!_isCursedEquipmentItem)
        {
            Player.RemoveItem(Item);
        }

        base.OnFinished(sys);
    }
}
