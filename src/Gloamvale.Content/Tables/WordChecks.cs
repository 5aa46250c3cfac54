/*
 * Compares the words that hide unknown items with the items themselves, then looks at the
 * description of each item. Without an Alias row only the descriptions are checked. Single strings
 * serve as keys into places here, so a reported word or description needs an entry of its own.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using InGame;
using Pelvane.Gloamvale;

namespace Gloamvale.Content.Tables;

/// <summary>Finds texts of one language that mislead the player: names of unknown items that say too much, and descriptions that say too little.</summary>
internal sealed partial class WordChecks(MasterRepository masters, IReadOnlyDictionary<object, Place> places, Mistakes mistakes)
{
    public void Run()
    {
        if (masters.Aliass.FirstOrDefault() is { } row)
        {
            CheckAliases(row);
        }

        foreach (var item in masters.Items)
        {
            CheckDescription(item.Description);
        }
    }

    private void CheckAliases(AliasMaster row)
    {
        var kinds = masters.Items.Where(item => AliasMaker.IsAliasItemType(item.Type)).ToList();
        // Repeated words count once, so five words with one pair among them hide only four kinds.
        var count = row.Aliases.Distinct().Count();
        if (count < kinds.Count)
        {
            mistakes.Add(places[row], "aliases", $"{count} different words can't hide {kinds.Count} kinds of potions, scrolls, wands and accessories: add some");
        }

        // A word that stands there three times still gives one message, at its last place.
        foreach (var twins in row.Aliases.GroupBy(word => word).Where(words => words.Count() > 1))
        {
            mistakes.Add(places[twins.Last()], "aliases", $"'{twins.Key}' stands here twice, and two unknown items would look alike");
        }

        // Many items share a type and so a format, hence Distinct. Types without a term are left
        // out.
        var formats = kinds.Select(item => masters.GetTermDefinition($"DungeonPage.AliasOf{item.Type}Format")?.DisplayTerm).OfType<string>().Distinct().ToList();
        var names = masters.Items.Select(item => item.Name).ToHashSet(StringComparer.OrdinalIgnoreCase);
        foreach (var word in row.Aliases)
        {
            // Each word is tried in each format: 'Red' in '{0} Potion' gives 'Red Potion', which
            // clashes with an item called 'red potion', since letter case is ignored.
            foreach (var name in formats.Select(format => string.Format(CultureInfo.InvariantCulture, format, word)).Where(names.Contains))
            {
                mistakes.Add(places[word], "aliases", $"an unknown item would be called '{name}', which is the true name of another: take another word");
            }
        }
    }

    /// <summary>What an item does is told with a number, or with what it acts on. If only an earlier sentence has these, the last one is a remark.</summary>
    private void CheckDescription(string description)
    {
        var gist = description.ToGist();
        // A description without any such word passes, as there is no better sentence to move to
        // the end.
        if (Effect().IsMatch(description) && !Effect().IsMatch(gist))
        {
            mistakes.Add(places[description], "description", $"bag and shop show only the last sentence, '{gist}': end with the one that says what the item does");
        }
    }

    /// <summary>
    /// The English words need word boundaries, so 'powerful' doesn't count as 'power'; the Japanese
    /// and Chinese ones match anywhere, as these languages put no spaces between words. Blanks and
    /// line breaks in the pattern are ignored.
    /// </summary>
    [GeneratedRegex("""
        \d|HP
        |\b(satiety|power|attacks?|defence|damage|level|monsters?|items?|traps?|weapon|shield|wands?|arrows?|poison|curses?|sleep|room|floor|tiles)\b
        |満腹度|お腹|力|攻撃|守備|ダメージ|経験値|レベル|モンスター|アイテム|ワナ|武器|盾|杖|矢|毒|呪い|眠り|部屋|この階|マス
        |飽足度|力量|攻擊|防禦|傷害|經驗值|等級|怪物|道具|陷阱|武器|盾牌|魔杖|箭|毒|詛咒|沉睡|房間|本層|格
        """, RegexOptions.IgnoreCase | RegexOptions.IgnorePatternWhitespace)]
    private static partial Regex Effect();
}
