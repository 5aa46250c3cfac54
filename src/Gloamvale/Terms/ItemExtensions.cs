namespace Pelvane.Gloamvale;

/// <summary>Names items and says what they do.</summary>
public static class ItemExtensions
{
    private static readonly char[] LineEnds = ['\r', '\n'];

    /// <summary>The colour in which the item's name tells what is special about it.</summary>
    public static string GetFontColor(this Item item) =>
        item.IsCursed ? ColorConstants.CursedColor
        : item.BonusAbility is not null ? ColorConstants.BonusAbilityColor
        : ColorConstants.DefaultColor;

    public static string GetDisplayName(this Item item) => item.KnownItemMaster.GetDisplayName(item.Value);

    public static string GetDisplayName(this RewardItem item) => item.ItemMaster!.GetDisplayName(item.Value);

    public static string GetDisplayNameWithColor(this Item item) =>
        item.KnownItemMaster.GetDisplayNameWithColor(item.Value, item.GetFontColor());

    public static string GetDisplayNameWithColor(this RewardItem item) =>
        item.ItemMaster!.GetDisplayNameWithColor(item.Value, ColorConstants.DefaultColor);

    /// <summary>The attack of a weapon or the defence of a shield; null for other items.</summary>
    public static string? GetStrengthText(this Item item) => item switch
    {
        { Offense: { } offense } => $"{TermDefinition.Common.Attack} {offense}",
        { Defense: { } defense } => $"{TermDefinition.Common.Defence} {defense}",
        _ => null,
    };

    public static string GetAbilityText(this Ability? ability, bool isDetail) => AbilityTextFormatter.Format(ability, isDetail);

    /// <summary>For the workbench, where the ability that does nothing needs a name too.</summary>
    public static string Debug_GetAbilityText(this Ability? ability, bool isDetail) =>
        ability is { Id: AbilityType.None } ? "なし" : ability.GetAbilityText(isDetail);

    /// <summary>One line for each ability of an item, with a line end after the last one too.</summary>
    /// <param name="itemMaster">The kind of item.</param>
    /// <param name="item">The item itself, if there is one.</param>
    /// <param name="temporaryAbility">What it can do until the run ends.</param>
    /// <param name="includeAdditionalAbility">Whether what only this item can do is known.</param>
    public static string GetEffectiveText(ItemMaster itemMaster, Item? item, Ability? temporaryAbility, bool includeAdditionalAbility)
    {
        var own = (itemMaster.Abilities ?? []).Select(static ability => ability.GetAbilityText(false));
        var additional = item is not null && includeAdditionalAbility
            ? new[] { item.BonusAbility?.Ability, temporaryAbility }.Select(static ability => ability.GetAbilityText(true))
            : [];
        return string.Concat([
            .. own.Where(static text => text.Length > 0).Select(static text => text + "\n"),
            .. additional.Where(static text => text.Length > 0).Select(static text => text.ToRichText(ColorConstants.BonusAbilityColor) + "\n"),
        ]);
    }

    /// <summary>What a weapon or shield does, and how it compares with the one that is worn.</summary>
    public static string GetComparisonText(this Item item, ItemModel itemModel) =>
        GetComparisonText(item.Offense, item.Defense, item.KnownItemMaster, item, itemModel);

    /// <inheritdoc cref="GetComparisonText(Item, ItemModel)"/>
    public static string GetComparisonText(int? offense, int? defense, ItemMaster master, Item? item, ItemModel itemModel)
    {
        var effects = GetEffectiveText(master, item, null, includeAdditionalAbility: true).Trim(LineEnds);
        var comparison = (offense, defense) switch
        {
            ({ } value, _) => TermExtensions.FormatComparisonText(TermDefinition.Common.Attack, itemModel.EquippedWeapon?.Offense, value, isUnidentified: false),
            (_, { } value) => TermExtensions.FormatComparisonText(TermDefinition.Common.Defence, itemModel.EquippedShield?.Defense, value, isUnidentified: false),
            _ => "",
        };
        return $"{effects}\n{comparison}".Trim(LineEnds);
    }
}
