using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures;
using Gloamvale.Content.Sounds;

return args switch
{
    [] => Math.Max(Math.Max(PictureBuild.Run([]), SoundBuild.Run()), BundleBuild.Run()),
    ["pictures", .. var options] => PictureBuild.Run(options),
    ["sounds"] => SoundBuild.Run(),
    ["bundle"] => BundleBuild.Run(),
    _ => Usage(),
};

static int Usage()
{
    Console.Error.WriteLine("Say what to build: pictures, sounds, bundle, or nothing for everything");
    return 2;
}
