using PvCommon.Loader;
using Quarn;

namespace PvCommon.Resource.Quarn;

/// <summary>Knows the assets of many bundles by short keys. Of equal keys, the one that came last counts.</summary>
/// <param name="keyComparer">Without it, the letter case doesn't matter.</param>
public abstract class AssetCacheManager(IEqualityComparer<string>? keyComparer = null)
{
    /// <summary>A key is the path below this folder, where a name holds it.</summary>
    public const string ResourcesDirectoryName = "ResourcesOfAssetBundleSource";

    private readonly Dictionary<string, AssetInfo> _dataBase = new(keyComparer ?? StringComparer.OrdinalIgnoreCase);

    public bool ExistsAsset(string key) => _dataBase.ContainsKey(key);

    public abstract Task AddAssetBundleAsync(IResourceLoader<AssetBundle?> loader);

    /// <summary>For an unknown name, the task has failed already.</summary>
    public abstract Task<T> LoadAsync<T>(string name);

    /// <inheritdoc cref="LoadAsync"/>
    public abstract Task<IEnumerable<T>> LoadAllAsync<T>(string name);

    public abstract object? Load(string name, Type type);

    public virtual T[]? LoadAll<T>(string name) => null;

    protected bool TryGetAssetCache(string key, out AssetInfo info) => _dataBase.TryGetValue(key, out info);

    protected void SetAssetCache(string key, AssetInfo info) => _dataBase[key] = info;

    /// <summary>An asset by its full name in its bundle.</summary>
    public readonly record struct AssetInfo(AssetBundle AssetBundle, string Path)
    {
        /// <summary>A bundle's names have lost their endings already, so a dot in them stays.</summary>
        public string GetKeyName()
        {
            var folder = Path.LastIndexOf(ResourcesDirectoryName, StringComparison.OrdinalIgnoreCase);
            var key = (folder < 0 ? Path : Path[(folder + ResourcesDirectoryName.Length)..]).Replace('\\', '/').TrimStart('/');
            return AssetBundle.Contains(Path) ? key : System.IO.Path.ChangeExtension(key, null);
        }
    }
}
