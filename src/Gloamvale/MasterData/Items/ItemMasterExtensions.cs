using PvCommon;
using PvCommon.Randoms;

namespace Pelvane.Gloamvale;

/// <summary>The value of an item, and how it shows in the item's name.</summary>
public static class ItemMasterExtensions
{
    /// <summary>How often a new weapon or shield is corrected by -2 to +2, in percent.</summary>
    private static readonly int[] CorrectionWeights = [3, 12, 70, 12, 3];

    /// <summary>Draws the value of a new item.</summary>
    public static int CalcItemValue(this ItemMaster master, RandomBase random) => master.Type switch
    {
        ItemCategoryType.Arrow or ItemCategoryType.Wand or ItemCategoryType.Gold => random.Next(master.MinUsageCount, master.MaxUsageCount + 1),
        ItemCategoryType.Weapon or ItemCategoryType.Shield => GameUtils.ChooseWithProbability(CorrectionWeights, random) - 2,
        _ => 0,
    };

    public static string FormatItemValue(ItemCategoryType itemType, int value) => itemType switch
    {
        ItemCategoryType.Weapon or ItemCategoryType.Shield => value == 0 ? "" : $" {value:+#;-#}",
        ItemCategoryType.Arrow => $"({value})",
        ItemCategoryType.Wand => $"[{value}]",
        ItemCategoryType.Gold => value.ToSeparateString(),
        ItemCategoryType.ExpeditionTicket or ItemCategoryType.Medal => $"(x{value})",
        _ => "",
    };

    public static string FormatDisplayName(ItemCategoryType itemType, string name, int value) =>
        itemType == ItemCategoryType.Gold ? FormatItemValue(itemType, value) + "G" : name + FormatItemValue(itemType, value);

    public static string GetDisplayName(this ItemMaster master, int value) => FormatDisplayName(master.Type, master.Name, value);

    /// <summary>The name in a colour tag, if there is a colour.</summary>
    public static string GetDisplayNameWithColor(this ItemMaster master, int value, string? color) =>
        color is null ? master.GetDisplayName(value) : $"<color={color}>{master.GetDisplayName(value)}</color>";
}
