namespace Pelvane.Gloamvale;

/// <summary>One slot of bytes that outlasts the player's other files. A failure is answered as a status, not thrown.</summary>
public interface ICloudStorage
{
    Task<CloudStorageRequestStatus> Write(byte[] data);

    Task<CloudStorageReadResult> Read();

    Task<CloudStorageRequestStatus> Delete();
}
