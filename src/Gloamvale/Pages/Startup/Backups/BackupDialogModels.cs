/*
 * Adds to the dialog factory a method that builds the model for comparing backup and present game,
 * with the backup's timestamp turned into local time, or the default date when it is null.
 */
using Pelvane.Gloamvale.Pages.Home;

namespace Pelvane.Gloamvale.Pages.Startup;

public static class BackupDialogModels
{
    extension(DialogModelFactory factory)
    {
        public CloudSaveAndRestoreDialogModel CreateCloudSaveAndRestore(
            bool isSaveToCloud, TimeSpan? cloudPlayTime, DateTimeOffset? cloudModifiedTime, TimeSpan localPlayTime) =>
            new(isSaveToCloud, cloudPlayTime, cloudModifiedTime?.LocalDateTime ?? default, localPlayTime);
    }
}
