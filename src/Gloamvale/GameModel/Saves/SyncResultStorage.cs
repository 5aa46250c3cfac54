using PvCommon.Storage;

namespace Pelvane.Gloamvale.Game;

/// <summary>Keeps what the player owns, has seen and has achieved outside a run.</summary>
public sealed class SyncResultStorage(SaveFolder folder)
    : SaveDataStorage<SyncResult>(folder.OpenFolder(StorageFolderNames.SyncResultKey), isBackup: true)
{
    public const string DataFileExtensions = ".dat1";

    private const string FileName = "SyncResult" + DataFileExtensions;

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
    public byte[] Serialize(SyncResult snapshot) => SerializeStorage(snapshot);

    /// <inheritdoc cref="SaveFormat.Deserialize" path="/exception"/>
    public SyncResult? Deserialize(byte[] data) => DeserializeStorage(data);
}
