namespace Pelvane.Gloamvale.Game;

/// <summary>Keeps what the player owns, has seen and has achieved outside a run.</summary>
public sealed class SyncResultStorage(SaveFolder folder)
    : SaveDataStorage<SyncResult>(folder.OpenFolder(StorageFolderNames.SyncResultKey), isBackup: true)
{
    private const string FileName = "SyncResult.dat1";

    public bool Exists() => ExistsStorage(FileName);

    public SyncResult? Load() => LoadStorage(FileName);

    public void Save(SyncResult snapshot) => SaveStorage(FileName, snapshot);

    public void Clear() => DeleteStorage(FileName);
}
