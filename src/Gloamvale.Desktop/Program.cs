using GeneratedCommon.Serialization.Binary;
using InGame;
using InGame.FirstWalk;
using Pelvane.Gloamvale;
using PvCommon;
using PvCommon.Loader;
using PvCommon.Resource;
using Quarn;
using Quarn.Desktop;

var seed = Random.Shared.Next();
if (args is not [] && !(args is [var text] && int.TryParse(text, out seed)))
{
    return Refuse("The game takes one argument at most: the number from which the first floor grows, such as 7.");
}

Log.Received += entry =>
{
    if (entry.Level != LogLevel.Info)
    {
        Console.Error.WriteLine(entry);
    }
};

try
{
    AssetBundleAssetLoader.ReplacesMissingPictures = true;
    var bundles = new AssetBundleManager(AppContext.BaseDirectory);
    AssetBundleAssetLoader.InitializeAsync(bundles, "gloamvale").GetAwaiter().GetResult();
    Log.Received += Say;
    MasterRepository.LoadAsync(new RawDataResourceProvider(new AssetBundleResourceProvider { RootPath = "Binary/Release" }), MessagePackSerializerFactory.Instance).GetAwaiter().GetResult();
    Log.Received -= Say;
    DesktopProgram.Run("Gloamvale", AssetBundleAssetLoader.Load<Texture>(BundlePath.GetMenuIconCharacterImagePath(0)) as PictureFile, loop =>
    {
        Boot.Start(loop);
        new QuarnObject("Walk").AddComponent(new WalkScene(seed));
    });
    return 0;
}
catch (ResourceLoaderException exception)
{
    return Refuse($"The game's pictures, sounds or tables are missing or damaged. Delete artifacts/gloamvale.bundle and start ./play again.\n({exception.Message})");
}
catch (PlatformNotSupportedException exception)
{
    return Refuse(exception.Message);
}

// How long loading took is worth a line; what the engine notes later is not.
static void Say(LogEntry entry)
{
    if (entry.Level == LogLevel.Info)
    {
        Console.WriteLine(entry.Text);
    }
}

static int Refuse(string reason)
{
    Console.Error.WriteLine(reason);
    return 1;
}
