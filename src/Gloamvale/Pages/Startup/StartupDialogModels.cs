/*
 * Adds to the dialog factory the methods that make the models of the title's dialogs: the settings
 * take the factory's game, and the backup comparison takes only the values passed in, with its
 * timestamp turned into local time.
 */
using Pelvane.Gloamvale.Pages.Home;

namespace Pelvane.Gloamvale.Pages.Startup;

public static class StartupDialogModels
{
    extension(DialogModelFactory factory)
    {
        public TitleSettingDialogModel CreateTitleSetting(bool isDungeonSuspended, bool isCloudMenu) => new(factory.Game, isDungeonSuspended, isCloudMenu);

        public CloudSaveAndRestoreDialogModel CreateCloudSaveAndRestore(
            bool isSaveToCloud, TimeSpan? cloudPlayTime, DateTimeOffset? cloudModifiedTime, TimeSpan localPlayTime) =>
            new(isSaveToCloud, cloudPlayTime, cloudModifiedTime?.LocalDateTime ?? default, localPlayTime);
    }
}
