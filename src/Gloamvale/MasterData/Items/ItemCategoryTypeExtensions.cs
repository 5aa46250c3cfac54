namespace Pelvane.Gloamvale;

public static class ItemCategoryTypeExtensions
{
    public static bool CanEquip(this ItemCategoryType type) =>
        type is ItemCategoryType.Weapon or ItemCategoryType.Shield or ItemCategoryType.Arrow or ItemCategoryType.Accessory;

    public static SealType ToSealType(this ItemCategoryType category) => category switch
    {
        ItemCategoryType.Weapon => SealType.Weapon,
        ItemCategoryType.Shield => SealType.Shield,
        ItemCategoryType.Food => SealType.Food,
        ItemCategoryType.Potion => SealType.Potion,
        ItemCategoryType.Magic => SealType.Magic,
        ItemCategoryType.Wand => SealType.Wand,
        ItemCategoryType.Crystal => SealType.Crystal,
        _ => SealType.None,
    };
}
