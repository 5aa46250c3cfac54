namespace Pelvane.Gloamvale;

/// <summary>Where the player's backup is kept.</summary>
public sealed class CloudStorage(ICloudStorage cloudStorage) : ICloudStorage
{
    /// <summary>Whether the slot may be written. One on the player's own computer needs no account.</summary>
    public Task<bool> ManuallySignIn() => Task.FromResult(true);

    public Task<CloudStorageRequestStatus> Write(byte[] data) => cloudStorage.Write(data);

    public Task<CloudStorageReadResult> Read() => cloudStorage.Read();

    public Task<CloudStorageRequestStatus> Delete() => cloudStorage.Delete();
}
