using Quarn;

namespace Gloamvale.Content.Building;

/// <summary>Packs all products into the one file that the game reads.</summary>
internal static class BundleBuild
{
    public static int Run()
    {
        Directory.CreateDirectory(Folders.Products);
        if (!File.Exists(Folders.Bundle) || IsNewer(Folders.Products, File.GetLastWriteTimeUtc(Folders.Bundle)))
        {
            AssetBundle.Pack(Folders.Products, Folders.Bundle);
            Console.WriteLine($"bundle: {new FileInfo(Folders.Bundle).Length / 1e6:0} MB packed");
        }
        return 0;
    }

    /// <summary>A folder's own time tells of files that came or went.</summary>
    private static bool IsNewer(string folder, DateTime than) =>
        new DirectoryInfo(folder).EnumerateFileSystemInfos("*", SearchOption.AllDirectories).Any(entry => entry.LastWriteTimeUtc > than);
}
