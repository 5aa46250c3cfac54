using GeneratedCommon;
using PvCommon.Storage;
using Quarn;

namespace PvCommon.Loader.Quarn;

/// <summary>Opens a stored download as a bundle; null where it is none.</summary>
/// <param name="loader">Yields the path of the copy in the storage.</param>
/// <param name="info">Describes the bundle.</param>
/// <param name="storage">Without it there is nothing to open.</param>
public sealed class AssetBundleLoader(IResourceLoader<string> loader, IResourceInfo info, ILocalStorage? storage)
    : DeletableFilterResourceLoader<string, AssetBundle?>(loader, info, storage)
{
    public override Task<AssetBundle?> LoadAsync() =>
        LoadUsableAsync(path => Deleter.Storage is { } local && local.Exists(path) ? AssetBundle.TryOpen(local.OpenRead(path)) : null);
}
