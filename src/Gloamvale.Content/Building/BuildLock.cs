namespace Gloamvale.Content.Building;

/// <summary>The game and its tests both ask for the content when they are built, and two builders must not write it at once.</summary>
internal static class BuildLock
{
    /// <summary>Waits until no other builder works in this folder.</summary>
    public static IDisposable Take()
    {
        var path = Path.ChangeExtension(Folders.Bundle, "lock");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        while (true)
        {
            try
            {
                return new FileStream(path, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
            }
            catch (IOException) when (File.Exists(path))
            {
                Thread.Sleep(200);
            }
        }
    }
}
