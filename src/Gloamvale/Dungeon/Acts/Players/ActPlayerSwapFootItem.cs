using System.Collections;

namespace InGame;

/// <summary>Exchanges something from the bag for what lies at the player's feet.</summary>
public sealed class ActPlayerSwapFootItem(Player player, int baggageItemId, FieldItemContentModel fieldItem)
    : ActPlayerBase(player)
{
    public override PlayerActRecord ToPlayerActRecord() => CreateRecord(PlayerActType.SwapFootItem, baggageItemId);

    protected override IEnumerator Run(MainSystem sys)
    {
        var item = Player.GetItemOrDie(baggageItemId);
        if (IsCursedEquipment(item))
        {
            yield return RefuseCursedItem(sys);
            yield break;
        }

        // The item makes room only for one that goes into the same bag.
        if (item.IsCrystal != fieldItem.Item.IsCrystal && !Player.CanAddItem(fieldItem.Item))
        {
            yield return sys.MessageFormatWithWait(GetFullBagFormat(fieldItem.Item), fieldItem.Item.DisplayNameWithColor);
            yield break;
        }

        Player.RemoveItem(item);
        sys.AddPlayerItem(fieldItem.Item);
        sys.RemoveFieldItem(fieldItem);
        PutAtFeet(item, sys);
        sys.MessageFormat(
            TermDefinition.DungeonPage.ActPlayerSwapFootItemFormat, fieldItem.Item.DisplayNameWithColor, item.DisplayNameWithColor);
        yield return new WaitForSeconds(0.5f);
    }
}
