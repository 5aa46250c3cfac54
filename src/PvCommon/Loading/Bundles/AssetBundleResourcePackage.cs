using GeneratedCommon.Tasks;
using PvCommon.Loader;
using Quarn;

namespace PvCommon.Resource.Quarn;

/// <summary>Loads a bundle for each request, takes out what is asked for, and unloads it a frame later.</summary>
public sealed class AssetBundleResourcePackage(IResourceLoader loader) : IResourcePackage
{
    /// <summary>Where the loader yields something other than a bundle, that is the answer.</summary>
    public async Task<object?> LoadAsync(string? name, Type type)
    {
        var loaded = await loader.LoadAsync();
        return loaded is AssetBundle bundle
            ? Take(bundle, string.IsNullOrEmpty(name) ? bundle.Names.Take(1) : [name], type).FirstOrDefault()
            : loaded;
    }

    public async Task<IEnumerable<object>?> LoadAllAsync(Type type) =>
        (AssetBundle?)await loader.LoadAsync() is { } bundle ? Take(bundle, bundle.Names, type) : null;

    private static object[] Take(AssetBundle bundle, IEnumerable<string> names, Type type)
    {
        TaskHelper.OnNextFrame(bundle.Unload).FireAndForget();
        return [.. names.SelectMany(name => bundle.FindAll(name, type) ?? [])];
    }
}
