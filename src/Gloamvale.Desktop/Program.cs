/*
 * Starts the game, or a test scene in its place, as the arguments say. The switches are taken out
 * first; what is left must be a number or belong to a tool, or the help is shown and the program
 * ends with 1. The bundle is loaded before the window opens, because the window's icon comes from
 * it.
 */
using System.Runtime;
using InGame;
using Pelvane.Gloamvale;
using Pelvane.Gloamvale.Development;
using Pelvane.Gloamvale.Game;
using Pelvane.Gloamvale.Pages;
using PvCommon;
using PvCommon.Loader;
using Quarn;
using Quarn.Desktop;
using TaskNavigation.Navigatables.Dialogs;

const string Title = "Gloamvale";

// What the last start needed is compiled ahead on another core. In a read-only folder this does nothing.
ProfileOptimization.SetProfileRoot(AppContext.BaseDirectory);
ProfileOptimization.StartProfile("start.profile");

var rest = args.ToList();
var isDeveloping = rest.Remove("--develop");
var timeService = rest.Remove("--offline") ? new TimeService([]) : null;
// After the switches are gone, '--develop 7' leaves only '7', which becomes the seed.
int? seed = rest is [var text] && int.TryParse(text, out var number) ? number : null;
var tool = TestScene.FindTool(args, Console.In);
if (rest is not [] && seed is null && tool is null)
{
    return Refuse(
        """
        The game takes:
          7           or any other number, from which new runs grow
          --develop   adds the development tools
          --offline   asks no server for the time
        Instead of the game:
          --scene [category=Opening] [id=10] [character=0] [language=en] [master=Release]   plays a story scene of the tables
          --scene -   plays the one on the standard input
          --faces     shows the faces of the actors
        """);
}

var hasFailed = false;
// Listening starts before the bundle is loaded, so errors from loading count too. Messages of the
// level Info are printed only with --develop, the others in any case.
Log.Received += entry =>
{
    hasFailed |= entry.Level == LogLevel.Error;
    if (entry.Level != LogLevel.Info || isDeveloping)
    {
        Console.Error.WriteLine(entry);
    }
};

try
{
    // This has to come before the icon is loaded below: a missing picture would otherwise throw a
    // KeyNotFoundException, which neither catch takes.
    AssetBundleAssetLoader.ReplacesMissingPictures = true;
    DialogGroup.ReplacesMissingTemplates = true;
    var bundles = new AssetBundleManager(AppContext.BaseDirectory);
    AssetBundleAssetLoader.InitializeAsync(bundles, "gloamvale").GetAwaiter().GetResult();
    DesktopProgram.Run(Title, AssetBundleAssetLoader.Load<Texture>(BundlePath.GetMenuIconCharacterImagePath(0)) as PictureFile, loop =>
    {
        Boot.Start(loop);
        if (tool is null)
        {
            MainScene.Build(new LaunchOptions(Platform.PersistentFolder) { Seed = seed, IsDeveloping = isDeveloping, TimeService = timeService });
        }
        else
        {
            TestScene.Build(tool);
        }
    });
    // Only a tool turns a logged error into the exit code 1, for example a missing picture that
    // was replaced on screen.
    return tool is not null && hasFailed ? 1 : 0;
}
catch (ResourceLoaderException exception)
{
    return Refuse(
        $"""
        The game's pictures, sounds or tables are missing or damaged.
        If you were given the game, copy its whole folder again, with AssetBundles in it.
        If you build it yourself, delete artifacts/gloamvale.bundle and build again.
        ({exception.Message})
        """);
}
catch (PlatformNotSupportedException exception)
{
    return Refuse(exception.Message);
}

// Returns the exit code, so that a caller can show the reason and end in one statement.
static int Refuse(string reason)
{
    DesktopProgram.Refuse(Title, reason);
    return 1;
}
