/*
 * Writes, reads and deletes one file through an IStorage folder. Each operation first opens the
 * folder with OpenAsync and then does its own step, both by way of TryAsync, which moves the work
 * off the calling thread and turns exceptions into statuses. If the folder can't be opened, the
 * step is skipped and the status of the opening is the answer.
 */
using GeneratedCommon.Serialization;
using PvCommon;
using PvCommon.Storage;

namespace Pelvane.Gloamvale;

/// <summary>Keeps the slot as a file, in a folder of its own among the player's data.</summary>
public sealed class DefaultCloudStorage(IStorage rootStorage) : ICloudStorage
{
    private const string FolderName = "CloudStorage";
    private const string CloudFileName = "gloamvale_savedata";

    public async Task<CloudStorageRequestStatus> Write(byte[] data)
    {
        var (folder, status) = await OpenAsync(nameof(Write));
        // Folder is null exactly when the opening threw, and status then tells why.
        return folder is null ? status : await TryAsync("Write writeCallback: ", () => folder.Replace(CloudFileName, data));
    }

    public async Task<CloudStorageReadResult> Read()
    {
        var (folder, status) = await OpenAsync(nameof(Read));
        // Set from inside the step. It stays null when opening or reading fails, and the answer
        // then carries only the failed status.
        CloudStorageReadResult? result = null;
        if (folder is not null)
        {
            status = await TryAsync("Read readBinaryCallback: ", () => result = ReadFile(folder));
        }

        return result ?? new CloudStorageReadResult(status);
    }

    public async Task<CloudStorageRequestStatus> Delete()
    {
        var (folder, status) = await OpenAsync(nameof(Delete));
        return folder is null ? status : await TryAsync("Delete deleteCallback: ", () => folder.Delete(CloudFileName));
    }

    /// <summary>A disk that fails is the one thing that the player can mend, so that is told in his language.</summary>
    private static CloudStorageRequestStatus ToCloudStorageRequestStatus(Exception exception) => new(exception switch
    {
        PathTooLongException or ArgumentException => "The request failed because it was given bad input (e.g. a filename with 200 characters).",
        IOException or UnauthorizedAccessException => string.Format(TermDefinition.TitleSettingDialog.CloudFailedFormat, exception.Message),
        _ => "An unexpected internal error. Check the log for error messages.",
    });

    private static CloudStorageReadResult ReadFile(IStorage folder)
    {
        // A missing file is an ordinary answer and not an exception, so the step itself counts and
        // is logged as a success, while the result says NotFound.
        if (!folder.Exists(CloudFileName))
        {
            return new CloudStorageReadResult(CloudStorageRequestStatus.NotFound);
        }

        using var file = folder.OpenRead(CloudFileName);
        // Only a local folder has a path whose write time can be asked; for other storages the
        // timestamp stays null. The local time becomes a DateTimeOffset with the computer's own
        // offset.
        DateTimeOffset? written = folder is ILocalStorage local ? File.GetLastWriteTime(Path.Combine(local.BasePath, CloudFileName)) : null;
        return new CloudStorageReadResult(CloudStorageRequestStatus.Success, "", written, file.ReadToEnd());
    }

    /// <summary>Runs a step on another thread, and logs how it went after the given words.</summary>
    private static async Task<CloudStorageRequestStatus> TryAsync(string logged, Action step)
    {
        var status = CloudStorageRequestStatus.Success;
        try
        {
            // Awaiting the step makes its exception surface in this try, and makes sure that
            // variables it sets are filled before the caller reads them.
            await Task.Run(step);
        }
        catch (Exception exception)
        {
            // The log keeps the whole exception, because the status carries at most its message.
            Log.Exception(exception, "The backup");
            status = ToCloudStorageRequestStatus(exception);
        }

        ConditionalDebug.Log(logged + (status.ErrorMessage ?? nameof(CloudStorageRequestStatus.Success)));
        return status;
    }

    private async Task<(IStorage? Folder, CloudStorageRequestStatus Status)> OpenAsync(string operation)
    {
        ConditionalDebug.Log($"{operation} Open");
        IStorage? folder = null;
        // The assignment happens only if OpenFolder returns, so a failure leaves folder null
        // beside a failed status.
        var status = await TryAsync($"{operation} openCallback: ", () => folder = rootStorage.OpenFolder(FolderName));
        return (folder, status);
    }
}
