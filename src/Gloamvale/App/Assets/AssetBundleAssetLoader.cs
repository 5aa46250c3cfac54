using GeneratedCommon.Tasks;
using PvCommon.Loader;
using Quarn;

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

    /// <summary>The asset of a type under a name; of several sprites, the first.</summary>
    public static T Load<T>(string assetName)
        where T : class => (T)Load(assetName, typeof(T));

    /// <inheritdoc cref="Load{T}"/>
    public static object Load(string assetName, Type type) => FindAll(assetName, type) is [var first, ..] ? first : ReplaceMissing(assetName, type);

    /// <inheritdoc cref="LoadAsync(string, Type)"/>
    public static Task<T> LoadAsync<T>(string assetName) => LoadAsync(assetName, typeof(T)).OnSuccess(static asset => (T)asset);

    /// <summary>What <see cref="Load(string, Type)"/> gives. Only an unknown name fails at the call itself, every other failure belongs to the task.</summary>
    public static Task<object> LoadAsync(string assetName, Type type)
    {
        return IsContains(assetName) ? LoadKnown() : throw new KeyNotFoundException($"アセットが見つからない name={assetName}");

        async Task<object> LoadKnown() => Load(assetName, type);
    }

    /// <summary>All assets of a type under a name, such as the sprites of a sheet in their order.</summary>
    public static T[] LoadAll<T>(string assetName)
        where T : class => FindAll(assetName, typeof(T)) is { Count: > 0 } assets
            ? [.. assets.Cast<T>()]
            : [(T)ReplaceMissing(assetName, typeof(T))];

    /// <summary>What <see cref="LoadAll{T}"/> gives, or nothing when there is no such asset.</summary>
    internal static IReadOnlyList<object> FindAll(string assetName, Type type)
    {
        try
        {
            return Bundles
                .Where(bundle => bundle.Contains(assetName))
                .Select(bundle => bundle.LoadAll(assetName, type))
                .FirstOrDefault(assets => assets.Count > 0, []);
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException)
        {
            // Whoever shows errors takes a plain file error for a full disk.
            throw new ResourceLoaderException($"The asset '{assetName}' can't be read: {exception.Message}", assetName, exception);
        }
    }

    private static object ReplaceMissing(string assetName, Type type)
    {
        if (ReplacesMissingPictures && MissingPicture.As(type) is { } replacement)
        {
            if (ReportedNames.Add(assetName))
            {
                Log.Error($"The picture '{assetName}' is missing: build the content again.");
            }

            return replacement;
        }

        throw IsContains(assetName)
            ? new InvalidCastException($"The asset '{assetName}' is no {type.Name}.")
            : new KeyNotFoundException($"There is no asset called '{assetName}'.");
    }
}
