using GeneratedCommon;
using PvCommon.Storage;

namespace PvCommon.Loader;

/// <summary>Deletes the stored copies of all versions of a resource.</summary>
public sealed class StoragedResourceDeleter(IResourceInfo info, IStorage? storage)
{
    public string FolderPath { get; } = info.ToFolderPath();

    public IStorage? Storage => storage;

    public void Delete() => storage?.OpenFolder(FolderPath).DeleteAll();
}
