namespace Pelvane.Gloamvale;

public static class ItemExtensions
{
    /// <summary>The colour in which the item's name tells what is special about it.</summary>
    public static string GetFontColor(this Item item) =>
        item.IsCursed ? ColorConstants.CursedColor
        : item.BonusAbility is not null ? ColorConstants.BonusAbilityColor
        : ColorConstants.DefaultColor;
}
