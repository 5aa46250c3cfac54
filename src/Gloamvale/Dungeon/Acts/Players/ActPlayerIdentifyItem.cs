using System.Collections;

namespace InGame;

/// <summary>Says what an item in the bag is. The scroll may come from the floor.</summary>
public sealed class ActPlayerIdentifyItem(
    Player player, DungeonItem useItem, DungeonItem targetItem, FieldItemContentModel? useFootFieldItem)
    : ActPlayerIdentifyItemBase(player, useItem)
{
    public override PlayerActRecord ToPlayerActRecord() => useFootFieldItem is null
        ? CreateRecord(PlayerActType.IdentifyOwnItemByOwnItem, UseItem.Id, targetItem.Id)
        : CreateRecord(PlayerActType.IdentifyOwnItemByFootItem, targetItem.Id);

    protected override IEnumerator Run(MainSystem sys)
    {
        useFootFieldItem?.Visible = false;
        yield return Identify(targetItem, sys);
    }

    protected override void OnFinished(MainSystem sys)
    {
        base.OnFinished(sys);
        if (useFootFieldItem is null)
        {
            Player.RemoveItem(UseItem);
        }
        else
        {
            sys.RemoveFieldItem(useFootFieldItem);
        }
    }
}
