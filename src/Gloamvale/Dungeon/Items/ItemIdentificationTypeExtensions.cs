/*
 * Tells whether a category's kinds start out known by mapping the category to its flag and testing
 * that bit.
 */
namespace InGame;

public static class ItemIdentificationTypeExtensions
{
    /// <summary>Whether the kinds of a category are unknown when a run starts.</summary>
    public static bool IsUnidentified(this ItemIdentificationType flags, ItemCategoryType category) =>
        GetFlag(category) is var flag && (flags & flag) != flag;

    public static bool IsIdentified(this ItemIdentificationType flags, ItemCategoryType category) => !flags.IsUnidentified(category);

    /// <summary>
    /// Categories without a flag, such as Crystal, give None. As flags &amp; 0 equals 0, they count
    /// as identified under any flags. With flags 24, Potion (16) is identified, while Wand gives 0
    /// instead of 128 and is not.
    /// </summary>
    private static ItemIdentificationType GetFlag(ItemCategoryType category) => category switch
    {
        ItemCategoryType.Weapon => ItemIdentificationType.Weapon,
        ItemCategoryType.Shield => ItemIdentificationType.Shield,
        ItemCategoryType.Arrow => ItemIdentificationType.Arrow,
        ItemCategoryType.Food => ItemIdentificationType.Food,
        ItemCategoryType.Potion => ItemIdentificationType.Potion,
        ItemCategoryType.Magic => ItemIdentificationType.Magic,
        ItemCategoryType.Wand => ItemIdentificationType.Wand,
        ItemCategoryType.Gold => ItemIdentificationType.Gold,
        ItemCategoryType.Accessory => ItemIdentificationType.Accessory,
        _ => ItemIdentificationType.None,
    };
}
