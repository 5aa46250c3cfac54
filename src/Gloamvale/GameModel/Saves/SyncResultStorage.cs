using PvCommon.Storage;

namespace Pelvane.Gloamvale.Game;

/// <summary>Keeps what the player owns, has seen and has achieved outside a run.</summary>
public sealed class SyncResultStorage(SaveFolder folder)
    : SaveDataStorage<SyncResult>(folder.OpenFolder(StorageFolderNames.SyncResultKey), isBackup: true)
{
    private const string FileName = "SyncResult.dat1";

    /// <summary>Deletes the save with all its copies, while no game runs.</summary>
    public static void Clear(IStorage storage)
    {
        if (storage.Exists(StorageFolderNames.SyncResultKey))
        {
            storage.OpenFolder(StorageFolderNames.SyncResultKey).DeleteAll();
        }
    }

    public bool Exists() => ExistsStorage(FileName);

    public SyncResult? Load() => LoadStorage(FileName);

    public void Save(SyncResult snapshot) => SaveStorage(FileName, snapshot);

    public void Clear() => DeleteStorage(FileName);

    /// <summary>What the file would hold.</summary>
    public byte[] Serialize(SyncResult snapshot) => Format.Serialize(snapshot);

    /// <inheritdoc cref="SaveFormat.Deserialize" path="/exception"/>
    public SyncResult? Deserialize(byte[] data) => Format.Deserialize<SyncResult>(data);
}
