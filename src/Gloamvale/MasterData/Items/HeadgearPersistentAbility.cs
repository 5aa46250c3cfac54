namespace Pelvane.Gloamvale;

/// <summary>What some headgear does besides its abilities. Its picture tells, and each hero has one of a kind.</summary>
public static class HeadgearPersistentAbility
{
    /// <summary>Whether it is a champion's helm, which calls a strong monster to every floor.</summary>
    public static bool IsPutMortigolemInitially(ItemMaster? headgear) => IsOneOf(150, headgear);

    /// <summary>What it adds to arrows.</summary>
    public static int ArrowOffense(ItemMaster? headgear) => IsOneOf(160, headgear) ? headgear!.Strength : 0;

    /// <summary>What it adds to the damage of wands.</summary>
    public static int BonusDamage(ItemMaster? headgear) => IsOneOf(170, headgear) ? headgear!.Strength : 0;

    /// <summary>Whether nobody can steal from the bag.</summary>
    public static bool GuardSteal(ItemMaster? headgear) => IsOneOf(180, headgear);

    private static bool IsOneOf(int firstImageId, ItemMaster? headgear) =>
        headgear is { Type: ItemCategoryType.Headgear } && headgear.ImageId - firstImageId is >= 0 and < 4;
}
