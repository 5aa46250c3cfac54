using PvCommon;
using PvCommon.Loader;

namespace Pelvane.Gloamvale;

/// <summary>Opens each packed file of the game's content once and keeps it open.</summary>
/// <param name="streamingAssetsPath">The folder that the program's content was installed to.</param>
public sealed class AssetBundleManager(string streamingAssetsPath)
{
    private const string AssetBundlesOutputPath = "AssetBundles";

    private readonly string _folder = GetFolder(streamingAssetsPath);
    private readonly Dictionary<string, Task<AssetBundle>> _bundles = [];

    /// <summary>Every desktop system plays the same files.</summary>
    public static string GetPlatformName() => "Desktop";

    public static string GetFolder(string streamingAssetsPath) => Path.Combine(streamingAssetsPath, AssetBundlesOutputPath, GetPlatformName());

    /// <summary>All who ask while a bundle opens share the attempt; after a failure, the next one to ask tries again.</summary>
    public Task<AssetBundle> LoadAssetBundleAsync(string assetBundleName)
    {
        ConditionalDebug.Log($"Loading Asset Bundle : {assetBundleName}");
        if (!_bundles.TryGetValue(assetBundleName, out var bundle) || bundle.IsFaulted)
        {
            _bundles[assetBundleName] = bundle = Task.Run(() => Open(assetBundleName));
        }

        return bundle;
    }

    /// <summary>The names of all assets of a bundle, which is opened if need be.</summary>
    public async Task<string[]> GetAllAssetNamesAsync(string assetBundleName)
    {
        ConditionalDebug.Log($"from {assetBundleName} bundle");
        return [.. (await LoadAssetBundleAsync(assetBundleName)).Names];
    }

    /// <summary>The asset of a type, or null: this never opens a bundle.</summary>
    public object? LoadAsset(string assetBundleName, string path, Type type) => LoadAssetAll(assetBundleName, path, type)?.FirstOrDefault();

    /// <summary>All assets of a type under a name, or null until the bundle is open.</summary>
    public IReadOnlyList<object>? LoadAssetAll(string assetBundleName, string path, Type type) =>
        _bundles.GetValueOrDefault(assetBundleName) is { IsCompletedSuccessfully: true, Result: var bundle }
            ? bundle.FindAll(path, type) ?? []
            : null;

    /// <summary>The asset of a type, or null if the bundle has none; the bundle is opened if need be.</summary>
    public async Task<object?> LoadAssetAsync(string assetBundleName, string path, Type type)
    {
        ConditionalDebug.Log($"Loading {path} from {assetBundleName} bundle");
        await LoadAssetBundleAsync(assetBundleName);
        return LoadAsset(assetBundleName, path, type);
    }

    private AssetBundle Open(string assetBundleName)
    {
        var path = Path.Combine(_folder, assetBundleName);
        try
        {
            return AssetBundle.Open(path);
        }
        catch (InvalidDataException exception)
        {
            throw new ResourceLoaderException($"{assetBundleName} is not a valid asset bundle.", path, exception);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            throw new ResourceLoaderException($"Failed downloading bundle {assetBundleName} from {path}: {exception.Message}", path, exception);
        }
    }
}
