using System.Collections;

namespace InGame;

public sealed class ActPlayerPutItem(Player player, DungeonItem item) : ActPlayerBase(player)
{
    public override PlayerActRecord ToPlayerActRecord() => CreateRecord(PlayerActType.PutOwnItem, item.Id);

    protected override IEnumerator Run(MainSystem sys)
    {
        if (IsCursedEquipment(item))
        {
            yield return RefuseCursedItem(sys);
            yield break;
        }

        Player.RemoveItem(item);
        PutAtFeet(item, sys);
        sys.MessageFormat(TermDefinition.DungeonPage.ActPlayerPutItemFormat, item.DisplayNameWithColor);
        yield return new WaitForSeconds(0.3f);
    }
}
