namespace Pelvane.Gloamvale.Game;

/// <summary>Keeps the replays of finished runs, each under the date of its run.</summary>
public sealed class DungeonReplayStorage(SaveFolder folder)
    : SaveDataStorage<DungeonReplayData>(folder)
{
    public const string ReplayDataFileNameSuffix = "-replaydata.dat";

    public static string GetReplayDataFileName(string prefix) => prefix + ReplayDataFileNameSuffix;

    public void Save(string prefix, DungeonReplayData? replay)
    {
        if (replay is not null)
        {
            SaveStorage(GetReplayDataFileName(prefix), replay);
        }
    }

    /// <summary>Null when the replay is missing or damaged.</summary>
    public DungeonReplayData? Read(string prefix) => LoadStorageIfReadable(GetReplayDataFileName(prefix));

    public bool Exists(string prefix) => ExistsStorage(GetReplayDataFileName(prefix));

    public void Delete(string prefix) => DeleteStorage(GetReplayDataFileName(prefix));

    public void DeleteAll()
    {
        foreach (var file in GetStorageFiles().Where(file => file.EndsWith(ReplayDataFileNameSuffix, StringComparison.Ordinal)))
        {
            DeleteStorage(Path.GetFileName(file));
        }
    }
}
