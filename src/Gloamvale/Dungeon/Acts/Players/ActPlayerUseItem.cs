/*
 * Uses an item from the bag through UseItemInternal, alone or on a target item.
 */
using System.Collections;

namespace InGame;

public sealed class ActPlayerUseItem(Player player, DungeonItem item, DungeonItem? targetItem) : ActPlayerUseItemBase(player)
{
    public override bool IsEscape => item.IsEscape;

    public override SkillEscapeDungeonType EscapeType => item.EscapeType;

    public override PlayerActRecord ToPlayerActRecord() => CreatePlayerUseItemActRecord(item, targetItem, isFootItem: false);

    protected override IEnumerator Run(MainSystem sys) => UseItemInternal(item, IsForceTurnAroundFront(item), targetItem, sys);

    protected override void OnFinished(MainSystem sys)
    {
        // Left until the act finishes, because Run works with the item for its whole length.
        Player.RemoveItem(item);
        base.OnFinished(sys);
    }
}
