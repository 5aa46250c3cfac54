/*
 * Registers every name in a loaded bundle in the cache, and answers later requests by asking that
 * bundle for the assets at the entry's path. FindAll is the common way in: Load and LoadAll pass
 * on its null for an unknown name, while the async methods turn null into an exception. Component
 * types also need a built object, which only the async methods make.
 */
using PvCommon.Loader;
using Quarn;

namespace PvCommon.Resource.Quarn;

/// <summary>Takes whole bundles, which stay open for as long as it lives.</summary>
public sealed class AssetBundleCacheManager(IEqualityComparer<string>? keyComparer = null) : AssetCacheManager(keyComparer)
{
    public override async Task AddAssetBundleAsync(IResourceLoader<AssetBundle?> loader)
    {
        var bundle = await loader.LoadAsync() ?? throw new ResourceLoaderException("This is no bundle.", loader.ResourceInfo?.Url);
        foreach (var info in bundle.Names.Select(name => new AssetInfo(bundle, name)))
        {
            SetAssetCache(info.GetKeyName(), info);
        }
    }

    /// <summary>Asked for a component, it builds the template of that name and answers what the new object has.</summary>
    public override async Task<T> LoadAsync<T>(string name) => (await LoadAllAsync<T>(name)).FirstOrDefault()!;

    /// <inheritdoc cref="LoadAsync"/>
    public override Task<IEnumerable<T>> LoadAllAsync<T>(string name)
    {
        // The method isn't async, so an exception is put into the task; otherwise it would hit the
        // caller before there is anything to await.
        try
        {
            // Every template found is built here, even when LoadAsync wants just the first result.
            // One without the component adds nothing, so the array may be empty; only null counts
            // as not found.
            var assets = typeof(T).IsAssignableTo(typeof(QuarnBehaviour)) ? LoadAll<Template>(name)?.SelectMany(Build<T>).ToArray() : LoadAll<T>(name);
            return Task.FromResult<IEnumerable<T>>(assets ?? throw new ResourceLoaderException("not found", name));
        }
        catch (Exception exception)
        {
            return Task.FromException<IEnumerable<T>>(exception);
        }
    }

    public override object? Load(string name, Type type) => FindAll(name, type)?.FirstOrDefault();

    public override T[]? LoadAll<T>(string name) => FindAll(name, typeof(T))?.Cast<T>().ToArray();

    private static T[] Build<T>(Template template)
    {
        var built = template.Instantiate();
        if (built.Components.OfType<T>().FirstOrDefault() is { } component)
        {
            return [component];
        }

        // The caller gets no reference to this object and couldn't destroy it later.
        built.Destroy();
        return [];
    }

    private IReadOnlyList<object>? FindAll(string name, Type type) => TryGetAssetCache(name, out var info) ? info.AssetBundle.FindAll(info.Path, type) : null;
}
