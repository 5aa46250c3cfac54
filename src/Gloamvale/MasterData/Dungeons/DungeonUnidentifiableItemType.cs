namespace Pelvane.Gloamvale;

/// <summary>The item categories whose kinds a player has to find out.</summary>
public enum DungeonUnidentifiableItemType
{
    None,
    Wand,
    Wand_Potion,
    Wand_Potion_Accessory,
    Wand_Potion_Weapon_Shield,
    Wand_Potion_Weapon_Shield_Accessory,
    Wand_Potion_Weapon_Shield_Accessory_Magic,
    Wand_Accessory,
}
