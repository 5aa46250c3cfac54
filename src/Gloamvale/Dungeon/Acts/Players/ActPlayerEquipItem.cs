using System.Collections;
using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace InGame;

/// <summary>Puts something on, or takes it off.</summary>
public sealed class ActPlayerEquipItem(Player player, DungeonItem item) : ActPlayerBase(player)
{
    public override PlayerActRecord ToPlayerActRecord() => CreateRecord(PlayerActType.UseOwnItem, item.Id);

    protected override IEnumerator Run(MainSystem sys)
    {
        var wasUnidentified = item.IsUnidentified;
        var result = Equip();
        sys.Play(GetSound(result));
        if (wasUnidentified
            && !item.IsArrow
            && result is EquipResult.Equipped or EquipResult.EquippedCursed
            && RevealUnidentifiedItem(item, ItemIdentificationState.IdentifiedDirectly, null, sys))
        {
            yield return new WaitForSeconds(0.2f);
        }

        sys.Msg.EquipItem(item, result);
        yield return new WaitForSeconds(0.3f);
    }

    private EquipResult Equip() => item.Type switch
    {
        ItemCategoryType.Weapon => Player.EquipWeapon(item),
        ItemCategoryType.Shield => Player.EquipShield(item),
        ItemCategoryType.Arrow => Player.EquipArrow(item),
        ItemCategoryType.Accessory => Player.EquipAccessory(item),
        _ => throw new InvalidOperationException($"Nobody can put on an item of category {item.Type}."),
    };

    private IPlayList GetSound(EquipResult result) => result switch
    {
        EquipResult.Equipped => item.IsAccessory ? SoundEffects.PlayerEquipAccessories : SoundEffects.PlayerEquipment,
        EquipResult.Removed => item.IsAccessory ? SoundEffects.PlayerRemoveAccessories : SoundEffects.PlayerRemoveEquipment,
        _ => SoundEffects.PlayerEquipmentCursed,
    };
}
