/*
 * Carries out the two rows of the backup menu. Both SaveAsync and RestoreAsync first refuse while
 * a run is suspended, then read the slot, let the player compare both copies, and only then
 * replace one. ReadSlotAsync turns what can be found in the cloud into a Slot, whose Backup and
 * Fault steer the questions that follow. A finished restore closes the dialog with true, while a
 * save leaves it open.
 */
using GeneratedCommon.Serialization;
using Pelvane.Gloamvale.Pages.Startup;
using PvCommon.UI.Controls;
using Terms = Pelvane.Gloamvale.TermDefinition.TitleSettingDialog;

namespace Pelvane.Gloamvale.Pages;

/// <content>Making a backup, and going back to it.</content>
public sealed partial class TitleSettingDialog
{
    private CloudStorage Cloud => this.RequireDataBagValue<CloudStorage>();

    private ILoading Loading => this.RequireDataBagValue<ILoading>();

    private async Task SaveAsync()
    {
        // A suspended run is named first when both reasons apply.
        if (Model.IsDungeonSuspended || !Model.IsTutorialCleared)
        {
            await TellAsync(Model.IsDungeonSuspended ? Terms.SaveToCloudIsDungeonSuspendedError : Terms.SaveToCloudIsTutorialNotClearedError);
            return;
        }

        if (!await Cloud.ManuallySignIn())
        {
            return;
        }

        var slot = await ReadSlotAsync();
        // A backup that can't be read needs its own consent, since the comparison could only show
        // it as none. An empty slot has no fault and goes straight on to the comparison.
        if (slot.Fault is { } fault && !await AskAsync(string.Format(Terms.ConfirmOverwriteFormat, fault)))
        {
            return;
        }

        if (await CompareAsync(slot, isSave: true))
        {
            var status = await Loading.LoadAsync(_ => Cloud.Write(Model.Serialize(Model.GetBackupData())), NavigationToken);
            await TellAsync(status.IsSuccess ? Terms.SaveToCloudIsSuccessful : status.ErrorMessage!);
        }
    }

    private async Task RestoreAsync()
    {
        if (Model.IsDungeonSuspended)
        {
            await TellAsync(Terms.RestoreFromCloudIsDungeonSuspendedError);
            return;
        }

        var slot = await ReadSlotAsync();
        // Fault is null here only when the slot was never written, which gets the message that
        // nothing was found.
        if (slot.Backup is not { } backup)
        {
            await TellAsync(slot.Fault ?? Terms.CloudDataNotFound);
            return;
        }

        // Going back to a shorter play time needs a second yes: with 5 hours here and 3 in the
        // backup the player is asked again, with equal times he is not.
        if (await CompareAsync(slot, isSave: false) && (Model.TotalDungeonPlayTime <= slot.PlayTime || await AskAsync(Terms.ConfirmRestoreFromCloud)))
        {
            Model.ResetFromBackup(backup);
            await TellAsync(Terms.RestoreFromCloudIsSuccessful);
            // True makes the title page answer with Refresh, so that the title is built anew from
            // the restored game.
            Close(true);
        }
    }

    private async Task<Slot> ReadSlotAsync()
    {
        var read = await Loading.LoadAsync(_ => Cloud.Read(), NavigationToken);
        if (!read.Status.IsSuccess)
        {
            // Statuses are records and compare by their message. A missing file is no fault, so
            // the Slot stays empty.
            return new Slot(Fault: read.Status == CloudStorageRequestStatus.NotFound ? null : read.Status.ErrorMessage);
        }

        try
        {
            // Data that reads well but has no SyncResult counts as damaged, so a Slot with a
            // Backup has a PlayTime too. The date inside the backup goes before the file's own
            // timestamp.
            return Model.Deserialize(read.Data ?? []) is { SyncResult: not null } backup
                ? new Slot(backup, backup.SavedDate ?? read.LastModifiedTimestamp)
                : new Slot(Fault: Terms.CloudDataIsDamaged);
        }
        catch (FormatException exception)
        {
            Log.Warning($"The backup can't be read: {exception.Message}");
            // NewerDataException is a kind of FormatException, so this one catch sees both and
            // tells them apart here.
            return new Slot(Fault: exception is NewerDataException ? Terms.CloudDataIsNewer : Terms.CloudDataIsDamaged);
        }
    }

    private Task<bool> CompareAsync(Slot slot, bool isSave) =>
        Group.ShowAsync<bool>(this.Dialogs.CreateCloudSaveAndRestore(isSave, slot.PlayTime, slot.SavedDate, Model.TotalDungeonPlayTime));

    private Task<bool> TellAsync(string message) => Group.ShowAsync(message);

    private Task<bool> AskAsync(string question) => Group.ShowAsync(question, CommonDialogMode.OkCancel);

    /// <summary>A backup, or why the one that is there can't be used, or neither while there is none.</summary>
    private sealed record Slot(Backup? Backup = null, DateTimeOffset? SavedDate = null, string? Fault = null)
    {
        public TimeSpan? PlayTime => Backup?.SyncResult is { } state ? TimeSpan.FromSeconds(state.TotalDungeonPlayTimeSeconds) : null;
    }
}
