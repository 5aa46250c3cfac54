using GeneratedCommon;
using PvCommon.Storage;

namespace PvCommon.Loader;

/// <summary>Deletes the stored copies of all versions of a resource.</summary>
public sealed class StoragedResourceDeleter(IResourceInfo info, IStorage? storage)
{
    private readonly string _folderPath = info.ToFolderPath();

    public IStorage? Storage => storage;

    public void Delete() => storage?.OpenFolder(_folderPath).DeleteAll();
}
