using GeneratedCommon.Serialization;
using PvCommon.Storage;

namespace Pelvane.Gloamvale.Game;

/// <summary>Keeps what the player owns, has seen and has achieved outside a run.</summary>
public sealed class SyncResultStorage(IStorage storage, ISerializerFactory serializer, SaveCipherSettings cipher)
    : SaveDataStorage<SyncResult>(storage.OpenFolder(StorageFolderNames.SyncResultKey), serializer, cipher, isBackup: true)
{
    private const string FileName = "SyncResult.dat1";

    public bool Exists() => ExistsStorage(FileName);

    public SyncResult? Load() => LoadStorage(FileName);

    public void Save(SyncResult snapshot) => SaveStorage(FileName, snapshot);

    public void Clear() => DeleteStorage(FileName);
}
