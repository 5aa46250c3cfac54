/*
 * Pairs the name of each title, backup, error and privacy window with a delegate that builds it.
 * Most dialogs come from the game's dialog factory, while the run deletion, error and consent
 * models are constructed directly. The same factory method serves several entries, with other
 * arguments for each case.
 */
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Startup;

namespace Gloamvale.Play.Tests.Kit;

/// <summary>The windows of the title and of the start.</summary>
internal static class TitleWindows
{
    public static KitWindow[] Create(KitGame game)
    {
        var dialogs = game.Dialogs;
        // The time spans sit at the edges of their format: 3599 seconds is 59:59, one second short
        // of an hour, and 123 hours needs three digits and is more than five days. The first
        // backup passes null for both earlier values.
        return
        [
            new("Language", () => dialogs.CreateLanguageSelection(LocalizationManager.Current!)),
            new("Title options", () => dialogs.CreateTitleSetting(isDungeonSuspended: false, isCloudMenu: false)),
            new("Backup", () => dialogs.CreateTitleSetting(isDungeonSuspended: false, isCloudMenu: true)),
            new("First backup", () => dialogs.CreateCloudSaveAndRestore(isSaveToCloud: true, null, null, TimeSpan.FromSeconds(3599))),
            new("Restore", () => dialogs.CreateCloudSaveAndRestore(isSaveToCloud: false, TimeSpan.FromHours(1), DateTimeOffset.Now, TimeSpan.FromHours(123))),
            new("Delete run", static () => new RunDeletionDialogModel()),
            new("Error in a run", static () =>
                new ErrorDialogModel(TermDefinition.Common.Error, TermDefinition.Common.UnexpectedErrorMessage, TermDefinition.Common.DeleteDungeonInterruptionDataAndLogout)
                {
                    ContinueBtnLabel = TermDefinition.Common.GoBackTitle,
                }),
            new("Consent", () => new GdprConsentRequestDialogModel(game.Model.Masters)),
            new("Personal data", () => dialogs.CreateOptOut(new OptionMenuPrivacyPolicy { Title = "Privacy Policy", Url = "https://127.0.0.1/" })),
        ];
    }
}
