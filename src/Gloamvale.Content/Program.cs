using Gloamvale.Content.Sounds;

return args switch
{
    ["sounds"] => SoundBuild.Run(),
    _ => Usage(),
};

static int Usage()
{
    Console.Error.WriteLine("Say what to build: sounds");
    return 2;
}
