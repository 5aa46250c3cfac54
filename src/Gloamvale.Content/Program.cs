/*
 * Picks a build from the command line and returns its result as the exit code, holding the build
 * lock until the end.
 */
using Gloamvale.Content.Building;
using Gloamvale.Content.Pictures;
using Gloamvale.Content.Sounds;
using Gloamvale.Content.Sounds.Notation;
using Gloamvale.Content.Tables;

using var turn = BuildLock.Take();
try
{
    // Without arguments the guard itself builds the tables, and only a 0 leads on to the second
    // case. There an error code from one build does not stop the next, and the highest code is
    // returned.
    return args switch
    {
        // Mistakes in the tables show at once, before minutes of drawing.
        [] when TableBuild.Run() is not 0 => 1,
        [] => Math.Max(Math.Max(PictureBuild.Run([]), SoundBuild.Run()), BundleBuild.Run()),
        ["tables"] => TableBuild.Run(),
        ["pictures", .. var options] => PictureBuild.Run(options),
        ["sounds"] => SoundBuild.Run(),
        ["bundle"] => BundleBuild.Run(),
        _ => Usage(),
    };
}
catch (NotationException mistake)
{
    Console.Error.WriteLine(mistake.Message);
    return 1;
}

static int Usage()
{
    Console.Error.WriteLine("Say what to build: tables, pictures, sounds, bundle, or nothing for everything");
    return 2;
}
