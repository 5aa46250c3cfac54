using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Pages;
using PvCommon;
using PvCommon.Loader;
using Quarn;
using Quarn.Desktop;
using TaskNavigation.Navigatables.Dialogs;

var isDeveloping = args is ["--develop", ..];
var rest = isDeveloping ? args[1..] : args;
int? seed = rest is [var text] && int.TryParse(text, out var number) ? number : null;
if (rest is not [] && seed is null)
{
    return Refuse("The game takes --develop, for the workbench, and the number from which the first floor grows, such as 7.");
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
    DialogGroup.ReplacesMissingTemplates = true;
    var bundles = new AssetBundleManager(AppContext.BaseDirectory);
    AssetBundleAssetLoader.InitializeAsync(bundles, "gloamvale").GetAwaiter().GetResult();
    DesktopProgram.Run("Gloamvale", AssetBundleAssetLoader.Load<Texture>(BundlePath.GetMenuIconCharacterImagePath(0)) as PictureFile, loop =>
    {
        Boot.Start(loop);
        MainScene.Build(new LaunchOptions(Platform.PersistentFolder) { Seed = seed, IsDeveloping = isDeveloping });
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

static int Refuse(string reason)
{
    Console.Error.WriteLine(reason);
    return 1;
}
