using GeneratedCommon.Serialization.Binary;
using InGame.FirstWalk;
using Pelvane.Gloamvale;
using PvCommon;
using PvCommon.Resource;
using Quarn;
using Quarn.Desktop;

Log.Received += Console.WriteLine;
AssetBundleAssetLoader.ReplacesMissingPictures = true;
var bundles = new AssetBundleManager(AppContext.BaseDirectory);
AssetBundleAssetLoader.InitializeAsync(bundles, "gloamvale").Wait();
MasterRepository.LoadAsync(new RawDataResourceProvider(new AssetBundleResourceProvider { RootPath = "Binary/Release" }), MessagePackSerializerFactory.Instance).Wait();
var seed = args is [var text, ..] && int.TryParse(text, out var number) ? number : Random.Shared.Next();
DesktopProgram.Run("Gloamvale", loop =>
{
    Boot.Start(loop);
    new QuarnObject("Walk").AddComponent(new WalkScene(seed));
});
