using Gloamvale.Content.Pictures;
using Gloamvale.Content.Sounds;

return args switch
{
    ["pictures", .. var options] => PictureBuild.Run(options),
    ["sounds"] => SoundBuild.Run(),
    _ => Usage(),
};

static int Usage()
{
    Console.Error.WriteLine("Say what to build: pictures or sounds");
    return 2;
}
