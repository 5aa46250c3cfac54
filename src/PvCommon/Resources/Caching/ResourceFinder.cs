/*
 * Each request first joins a running load of its path through SharedLoads. Otherwise the group of
 * cache and provider is asked, and only if it returns null instead of a task does a package get
 * its turn. A provider's task that fails later doesn't lead to the package.
 */
using PvCommon.Loader;

namespace PvCommon.Resource;

/// <summary>Looks for an asset in a cache, then with a provider, then in a package. Only what comes from a package is kept.</summary>
public sealed class ResourceFinder : IResourceProvider
{
    private readonly ResourceProviderGroup _group = new();
    private readonly SharedLoads _loads;

    /// <summary>
    /// With int.MaxValue as capacity, the cache drops nothing for lack of room.
    /// </summary>
    public ResourceFinder(IResourceProvider provider, Func<string, Task<IResourcePackage?>> getPackageAsync)
        : this(provider, new MemoryResourceProvider(int.MaxValue, 1), getPackageAsync)
    {
    }

    public ResourceFinder(IResourceProvider provider, IWritableResourceProvider? cacheProvider, Func<string, Task<IResourcePackage?>> getPackageAsync)
    {
        (ResourceProvider, GetPackageAsync) = (provider, getPackageAsync);
        // Writes to the same cache that the group reads first, so a kept asset is found next time.
        _loads = new(cacheProvider);
        _group.Children.AddRange(cacheProvider is null ? [provider] : [cacheProvider, provider]);
    }

    public IResourceProvider ResourceProvider { get; }

    public Func<string, Task<IResourcePackage?>> GetPackageAsync { get; }

    /// <summary>
    /// Join returns null only if the start function does, and KeepAsync always gives a task.
    /// </summary>
    public Task<T> LoadAsync<T>(string path) =>
        _loads.Join(path, () => _group.LoadAsync<T>(path) ?? _loads.KeepAsync(path, LoadFromLoader<T>(path)))!;

    public Task<IEnumerable<T>> LoadAllAsync<T>(string path) =>
        _loads.Join(path, () => _group.LoadAllAsync<T>(path) ?? _loads.KeepAsync(path, LoadAllFromLoader<T>(path)))!;

    /// <summary>Disposes the cache and the provider.</summary>
    public void Dispose()
    {
        // Running loads are forgotten, not cancelled.
        _loads.Clear();
        _group.Dispose();
    }

    private async Task<T> LoadFromLoader<T>(string path) => (T)(await (await FindPackageAsync(path)).LoadAsync(null, typeof(T)))!;

    /// <summary>
    /// OfType leaves out nulls and assets of other types.
    /// </summary>
    private async Task<IEnumerable<T>> LoadAllFromLoader<T>(string path) =>
        (await (await FindPackageAsync(path)).LoadAllAsync(typeof(T)))?.OfType<T>()
        ?? throw new ResourceLoaderException("該当リソースの読み込みに失敗しました。", path);

    private async Task<IResourcePackage> FindPackageAsync(string path) =>
        await GetPackageAsync(path) ?? throw new ResourceLoaderException("該当する IResourceInfo が見つかりませんでした。", path);
}
