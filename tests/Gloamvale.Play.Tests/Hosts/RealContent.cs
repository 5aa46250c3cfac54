using Pelvane.Gloamvale;

namespace Gloamvale.Play.Tests;

/// <summary>The pictures, sounds and tables that players get. The build puts them beside the tests.</summary>
internal static class RealContent
{
    private static readonly AssetBundleManager Bundles = new(AppContext.BaseDirectory);

    /// <summary>Off the main thread, whose context only goes on with the next frame.</summary>
    public static void Load() => Task.Run(static () => AssetBundleAssetLoader.InitializeAsync(Bundles, "gloamvale")).GetAwaiter().GetResult();
}
