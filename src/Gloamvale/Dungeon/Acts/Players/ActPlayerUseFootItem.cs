/*
 * Uses the item at the player's feet, alone or on a chosen target item, by handing it to
 * UseItemInternal.
 */
using System.Collections;

namespace InGame;

public sealed class ActPlayerUseFootItem(Player player, FieldItemContentModel fieldItem, DungeonItem? targetItem)
    : ActPlayerUseItemBase(player)
{
    public override bool IsEscape => fieldItem.Item.IsEscape;

    public override SkillEscapeDungeonType EscapeType => fieldItem.Item.EscapeType;

    public override PlayerActRecord ToPlayerActRecord() =>
        CreatePlayerUseItemActRecord(fieldItem.Item, targetItem, isFootItem: true);

    protected override IEnumerator Run(MainSystem sys)
    {
        fieldItem.Visible = false;
        // Taken off the floor before the use, so the floor no longer holds it while its effect
        // runs.
        sys.RemoveFieldItem(fieldItem);
        yield return UseItemInternal(fieldItem.Item, IsForceTurnAroundFront(fieldItem.Item), targetItem, sys);
    }
}
