/*
 * Pairs the name of each option or records window with a delegate that builds its dialog from the
 * game's own master data. The menu entries are looked up as soon as Create runs, and Single throws
 * there unless the settings hold exactly one support entry and one guide. The dialogs themselves
 * are made inside the delegates.
 */
using GeneratedCommon;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages.Home;

namespace Gloamvale.Play.Tests.Kit;

/// <summary>The option and records menus, and the windows behind them.</summary>
internal static class MenuWindows
{
    public static KitWindow[] Create(KitGame game)
    {
        var (dialogs, masters) = (game.Dialogs, game.Model.Masters);
        var options = masters.OptionMenuSettingMaster.Items!;
        var support = options.OfType<OptionMenuSupport>().Single();
        var guide = options.OfType<OptionMenuHowToPlay>().Single();
        // The six longest item names come first. Shifting by 2 * i quarters the number each time:
        // 10000, 2500, 625, 156, 39, 9. The flag is true, false, then null for the rest, so three
        // cases appear in one list.
        var rewards = masters.Items.OrderByDescending(static item => item.Name.Length).Take(6).Select((item, i) =>
            new RewardItemContentModel(new ItemLotteryItem(item.Id, 10000 >> (2 * i)).With(masters), i < 2 ? i == 0 : null));
        return
        [
            new("Options", dialogs.CreateOptionMenu),
            new("Guide", () => dialogs.CreateGameGuide(guide.Title, guide.Items)),
            new("Support", () => dialogs.CreateSupportMenu(support)),
            new("Answers", () => dialogs.CreateFaq(TermDefinition.SupportMenuDialog.Faq, support.FaqItems!)),
            new("Licences", () => dialogs.CreateLicense(options.OfType<OptionMenuLicense>().Single().Title)),
            new("Credits", () => dialogs.CreateCreditTitle(isAutomaticOnly: false)),
            new("Records", dialogs.CreateMemories),
            new("Leaderboards", () => CreateStandings(TermDefinition.RankingSelectionDialog.Leaderbord, "112,480")),
            new("Achievements", () => CreateStandings(TermDefinition.RankingSelectionDialog.Achievement, null)),
            new("Rewards", () => dialogs.CreateRewardList([.. rewards])),
        ];

        // A null score gives rows without one, and the fourth row (i = 3) differs from the others
        // in its last flag.
        StandingsDialogModel CreateStandings(string title, string? score) =>
            new(title, [.. masters.Dungeons.Select((dungeon, i) => new StandingContentModel(dungeon.DungeonName, dungeon.IsTimeAttack, score, i != 3))]);
    }
}
