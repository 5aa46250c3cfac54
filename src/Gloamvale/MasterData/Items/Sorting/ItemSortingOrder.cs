namespace Pelvane.Gloamvale;

/// <summary>The groups in which items are shown.</summary>
public enum ItemSortingOrder
{
    EquippedWeapon,
    EquippedShield,
    EquippedAccessory,
    EquippedArrow,
    Weapon,
    Shield,
    Accessory,
    Arrow,
    Food,
    Potion,
    Magic,
    Wand,
    Gold,
}
