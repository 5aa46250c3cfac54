using GeneratedCommon.Tasks;
using PvCommon.Loader;

namespace Pelvane.Gloamvale;

/// <summary>Finds every asset of the game by its name, in any letter case: files of the content bundles and templates made by code.</summary>
public static class AssetBundleAssetLoader
{
    private static readonly AssetBundle CodeTemplates = new();
    private static readonly List<AssetBundle> Bundles = [CodeTemplates];
    private static readonly HashSet<string> ReportedNames = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Whether a missing picture is logged and shown as a gaudy square, for players, instead of failing at once.</summary>
    public static bool ReplacesMissingPictures { get; set; }

    /// <summary>Makes the assets of these bundles known; of equal names, the one that came last counts.</summary>
    public static async Task InitializeAsync(AssetBundleManager manager, params IEnumerable<string> assetBundleNames)
    {
        foreach (var name in assetBundleNames)
        {
            var bundle = await manager.LoadAssetBundleAsync(name);
            Bundles.Remove(bundle);
            Bundles.Insert(0, bundle);
        }
    }

    /// <summary>Makes a template known under its name.</summary>
    public static void Add(Template template) => CodeTemplates.Add(template);

    public static bool IsContains(string assetName) => Bundles.Exists(bundle => bundle.Contains(assetName));

    /// <summary>The names of all assets below a folder.</summary>
    public static IReadOnlyList<string> FindNames(string folder) =>
        [.. Bundles.SelectMany(static bundle => bundle.Names).Where(name => name.StartsWith(folder, StringComparison.OrdinalIgnoreCase)).Distinct()];

    /// <summary>The asset of a type under a name; of several sprites, the first.</summary>
    public static T Load<T>(string assetName)
        where T : class => (T)Load(assetName, typeof(T));

    /// <inheritdoc cref="Load{T}"/>
    public static object Load(string assetName, Type type) => GetFirst(FindAll(assetName, type), assetName, type);

    /// <inheritdoc cref="LoadAsync(string, Type)"/>
    public static Task<T> LoadAsync<T>(string assetName) => LoadAsync(assetName, typeof(T)).OnSuccess(static asset => (T)asset);

    /// <summary>What <see cref="Load(string, Type)"/> gives. Only an unknown name fails at the call itself, every other failure belongs to the task.</summary>
    public static Task<object> LoadAsync(string assetName, Type type) =>
        TryLoadAsync(assetName, type) ?? throw new KeyNotFoundException($"アセットが見つからない name={assetName}");

    /// <summary>All assets of a type under a name, such as the sprites of a sheet in their order.</summary>
    public static T[] LoadAll<T>(string assetName)
        where T : class
    {
        var assets = FindAll(assetName, typeof(T));
        return assets is { Count: > 1 } ? [.. assets.Cast<T>()] : [(T)GetFirst(assets, assetName, typeof(T))];
    }

    /// <summary>What <see cref="LoadAsync(string, Type)"/> gives, or null for an unknown name.</summary>
    internal static Task<object>? TryLoadAsync(string assetName, Type type)
    {
        try
        {
            return FindAll(assetName, type) is { } assets ? Task.FromResult(GetFirst(assets, assetName, type)) : null;
        }
        catch (Exception exception)
        {
            return Task.FromException<object>(exception);
        }
    }

    /// <summary>All assets of a type under a name; null for an unknown name.</summary>
    internal static IReadOnlyList<object>? FindAll(string assetName, Type type)
    {
        IReadOnlyList<object>? found = null;
        try
        {
            for (var i = 0; i < Bundles.Count && found is null or { Count: 0 }; i++)
            {
                found = Bundles[i].FindAll(assetName, type) ?? found;
            }

            return found;
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException)
        {
            // ExceptionHandler would report an IOException as a full disk.
            throw new ResourceLoaderException($"The asset '{assetName}' can't be read: {exception.Message}", assetName, exception);
        }
    }

    /// <summary>The first asset found, or what stands in for it.</summary>
    private static object GetFirst(IReadOnlyList<object>? found, string assetName, Type type)
    {
        if (found is [var first, ..])
        {
            return first;
        }

        if (ReplacesMissingPictures && MissingPicture.As(type, assetName) is { } replacement)
        {
            if (ReportedNames.Add(assetName))
            {
                Log.Error($"The picture '{assetName}' is missing: copy or build the game again.");
            }

            return replacement;
        }

        throw found is null
            ? new KeyNotFoundException($"There is no asset called '{assetName}'.")
            : new InvalidCastException($"The asset '{assetName}' is no {type.Name}.");
    }
}
