/*
 * Pairs the name of each village window with a delegate that builds its dialog. Two entries first
 * put play time, achievements or an opened reward into the gallery model, which all delegates
 * share, so the state a window shows can depend on which delegates ran before it on the same game.
 */
using Pelvane.Gloamvale;

namespace Gloamvale.Play.Tests.Kit;

/// <summary>The village's windows on gifts, progress and the boost.</summary>
internal static class VillageWindows
{
    public static KitWindow[] Create(KitGame game)
    {
        var (dialogs, masters, gallery) = (game.Dialogs, game.Model.Masters, game.Model.GalleryModel);
        var ladder = masters.GallerySettingMaster.GalleryRewards!;
        return
        [
            new("Boost", () => dialogs.CreateExpBoost()),
            new("Bread", () => dialogs.CreateGotBread(masters.DungeonSettingMaster.BreadItemMaster!)),
            new("Helm", () => dialogs.CreateImage(TermDefinition.HomePage.AcquiredBraveHeadgear, 0, 4)),
            new("First play record", () => dialogs.CreatePlayRecord()),
            new("Play record", () =>
            {
                // 400,000 seconds are 111 hours, 6 minutes and 40 seconds, so the hours take three
                // digits.
                gallery.AddTotalDungeonPlayTimeSeconds(400_000);
                // OfType drops the nulls, if an enemy yields no achievement.
                gallery.AddGalleryAchievements(masters.Enemys.Take(25).Select(enemy => gallery.CreateGalleryAchievementEnemy(enemy.Id, 1, 1, isTamed: true)).OfType<GalleryAchievement>());
                return dialogs.CreatePlayRecord();
            }),
            new("Gallery ladder", () =>
            {
                // Opening the first step before the dialog is created gives the ladder both an
                // opened and unopened steps.
                gallery.OpenGalleryReward(ladder[0].GiftMasterId);
                return dialogs.CreateGalleryRewardSelection(isRanchReward: false);
            }),
            new("Ranch ladder", () => dialogs.CreateGalleryRewardSelection(isRanchReward: true)),
            new("Ladder step", () => dialogs.CreateGalleryRewardDetail(ladder.Select(static step => step.GiftMaster!).MaxBy(static gift => gift.Items.Length)!)),
        ];
    }
}
