using GeneratedCommon.Serialization;
using PvCommon.Storage;
using Quarn;

namespace Pelvane.Gloamvale;

/// <summary>Keeps the slot as a file, in a folder of its own among the player's data.</summary>
public sealed class DefaultCloudStorage(IStorage rootStorage) : ICloudStorage
{
    private const string FolderName = "CloudStorage";
    private const string CloudFileName = "gloamvale_savedata";

    public Task<CloudStorageRequestStatus> Write(byte[] data) => ChangeAsync(folder => folder.Replace(CloudFileName, data));

    public Task<CloudStorageReadResult> Read() => UseFolderAsync(ReadFile, static status => new CloudStorageReadResult(status));

    public Task<CloudStorageRequestStatus> Delete() => ChangeAsync(static folder => folder.Delete(CloudFileName));

    private static CloudStorageReadResult ReadFile(IStorage folder)
    {
        if (!folder.Exists(CloudFileName))
        {
            return new CloudStorageReadResult(CloudStorageRequestStatus.NotFound);
        }

        using var file = folder.OpenRead(CloudFileName);
        DateTimeOffset? written = folder is ILocalStorage local ? File.GetLastWriteTime(Path.Combine(local.BasePath, CloudFileName)) : null;
        return new CloudStorageReadResult(CloudStorageRequestStatus.Success, "", written, file.ReadToEnd());
    }

    private Task<CloudStorageRequestStatus> ChangeAsync(Action<IStorage> change) => UseFolderAsync(
        folder =>
        {
            change(folder);
            return CloudStorageRequestStatus.Success;
        },
        static status => status);

    private async Task<T> UseFolderAsync<T>(Func<IStorage, T> use, Func<CloudStorageRequestStatus, T> fail)
    {
        try
        {
            return await Task.Run(() => use(rootStorage.OpenFolder(FolderName)));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Exception(exception, "The backup");
            return fail(new CloudStorageRequestStatus(string.Format(TermDefinition.TitleSettingDialog.CloudFailedFormat, exception.Message)));
        }
    }
}
