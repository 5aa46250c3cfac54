using System.Collections;

namespace InGame;

/// <summary>Says what the item at the player's feet is.</summary>
public sealed class ActPlayerIdentifyFootItem(Player player, DungeonItem useItem, FieldItemContentModel targetFootFieldItem)
    : ActPlayerIdentifyItemBase(player, useItem)
{
    public override PlayerActRecord ToPlayerActRecord() => CreateRecord(PlayerActType.IdentifyFootItemByOwnItem, UseItem.Id);

    protected override IEnumerator Run(MainSystem sys) => Identify(targetFootFieldItem.Item, sys);

    protected override void OnFinished(MainSystem sys)
    {
        base.OnFinished(sys);
        Player.RemoveItem(UseItem);
    }
}
