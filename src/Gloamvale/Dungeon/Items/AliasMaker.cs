using System.Globalization;
using PvCommon.Randoms;

namespace InGame;

/// <summary>Gives every kind of potion, scroll, wand and ring a name that hides what it is, anew for each run.</summary>
public sealed class AliasMaker
{
    private readonly Dictionary<int, string> _aliasMap;

    public AliasMaker(IEnumerable<ItemMaster> itemMasters, AliasMaster aliasMaster, RandomBase random)
    {
        var kinds = itemMasters.Where(master => IsAliasItemType(master.Type)).ToArray();
        var words = aliasMaster.Aliases.Copy().InplaceShuffle(random);
        if (words.Length == 0 && kinds.Length > 0)
        {
            throw new ArgumentException("There are no words to hide unknown items behind. Add some to the alias table.", nameof(aliasMaster));
        }

        // With more kinds than words, the words come again with a number.
        _aliasMap = kinds.Index().ToDictionary(
            kind => kind.Item.Id,
            kind => words[kind.Index % words.Length] + (kind.Index / words.Length is var round and > 0 ? round.ToString(CultureInfo.InvariantCulture) : ""));
    }

    public static bool IsAliasItemType(ItemCategoryType category) =>
        category is ItemCategoryType.Potion or ItemCategoryType.Magic or ItemCategoryType.Wand or ItemCategoryType.Accessory;

    /// <summary>What an unknown item is called. Kinds that need no such name keep their own.</summary>
    public string GetAlias(ItemMaster itemMaster) => _aliasMap.TryGetValue(itemMaster.Id, out var alias)
        ? string.Format(CultureInfo.InvariantCulture, GetFormat(itemMaster.Type), alias)
        : itemMaster.Name;

    private static string GetFormat(ItemCategoryType category) => category switch
    {
        ItemCategoryType.Potion => TermDefinition.DungeonPage.AliasOfPotionFormat,
        ItemCategoryType.Magic => TermDefinition.DungeonPage.AliasOfMagicFormat,
        ItemCategoryType.Wand => TermDefinition.DungeonPage.AliasOfWandFormat,
        _ => TermDefinition.DungeonPage.AliasOfAccessoryFormat,
    };
}
