using System.Collections;

namespace InGame;

/// <summary>Throws what lies at the player's feet.</summary>
public sealed class ActPlayerThrowFootItem(
    Player player, FieldItemContentModel fieldItem, FindFrontResult findFrontResult, bool isHitFeedInReplay)
    : ActPlayerThrowItemBase(player, fieldItem.Item, findFrontResult, isHitFeedInReplay)
{
    public override PlayerActRecord ToPlayerActRecord() => CreateRecord(PlayerActType.ThrowFootItem2, IsHitFeed ? 1 : 0);

    protected override IEnumerator Run(MainSystem sys)
    {
        sys.RemoveFieldItem(fieldItem);
        yield return ThrowItemInternal(sys);
    }
}
