/*
 * Puts the root folder before each path and asks the cache manager for it. A load that has already
 * failed for want of the asset becomes null.
 */
using PvCommon.Loader;

namespace PvCommon.Resource.Quarn;

/// <summary>The assets that a cache manager knows, below a folder.</summary>
public sealed class LocalAssetBundleResourceProvider(AssetCacheManager assetBundleCacheManager) : IResourceProvider
{
    public string? RootPath { get; set; }

    public string GetFullPath(string path) => RootPath is null ? path : $"{RootPath}/{path}";

    public Task<T>? LoadAsync<T>(string path) => UnlessMissing(assetBundleCacheManager.LoadAsync<T>(GetFullPath(path)));

    public Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => UnlessMissing(assetBundleCacheManager.LoadAllAsync<T>(GetFullPath(path)));

    /// <summary>Leaves the cache manager as it is.</summary>
    public void Dispose()
    {
    }

    /// <summary>
    /// Judges the task as it stands now: Exception is null while it runs, so a later failure
    /// reaches whoever awaits it.
    /// </summary>
    private static Task<T>? UnlessMissing<T>(Task<T> load) =>
        load.Exception?.InnerExceptions.All(static exception => exception is ResourceLoaderException) is true ? null : load;
}
