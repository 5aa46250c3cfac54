using GeneratedCommon.Data;

namespace Pelvane.Gloamvale;

/// <summary>A character with what it wears.</summary>
public sealed partial class RenderCharacterViewModel : BindableBase
{
    public RenderCharacterViewModel(
        int characterImageId, ItemMaster? equipedWeapon, ItemMaster? equipedShield, ItemMaster? equipedHeadgear, InitialRenderCharacterState state)
    {
        (CharacterImageId, CharacterState) = (characterImageId, state);
        UpdateEquipment(equipedWeapon, equipedShield, equipedHeadgear);
    }

    public int CharacterImageId { get; }

    public InitialRenderCharacterState CharacterState { get; }

    [BindableProperty] public partial ItemMaster? EquipedWeapon { get; set; }

    [BindableProperty] public partial ItemMaster? EquipedShield { get; set; }

    [BindableProperty] public partial ItemMaster? EquipedHeadgear { get; set; }

    public void UpdateEquipment(ItemMaster? weapon, ItemMaster? shield, ItemMaster? headgear)
    {
        EquipedWeapon = weapon;
        EquipedShield = shield;
        EquipedHeadgear = headgear;
    }
}
