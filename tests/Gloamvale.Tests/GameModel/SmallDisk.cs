using System.Diagnostics;

namespace Gloamvale.Tests.Game;

/// <summary>A disk of 64 KB.</summary>
internal sealed class SmallDisk : IDisposable
{
    public SmallDisk() => Assert.True(Mount(Folder));

    public string Folder { get; } = Directory.CreateTempSubdirectory("disk").FullName;

    private string Filler => Path.Combine(Folder, "filler");

    /// <summary>Whether this user may make disks.</summary>
    public static bool IsAvailable()
    {
        var folder = Directory.CreateTempSubdirectory("disk").FullName;
        var isMounted = OperatingSystem.IsLinux() && Mount(folder);
        if (isMounted)
        {
            Run("umount", folder);
        }

        Directory.Delete(folder);
        return isMounted;
    }

    /// <summary>Writes until there is no room left.</summary>
    public void Fill() => Assert.False(Run("dd", "if=/dev/zero", $"of={Filler}"));

    public void Empty() => File.Delete(Filler);

    public void Dispose()
    {
        Run("umount", Folder);
        Directory.Delete(Folder);
    }

    private static bool Mount(string folder) => Run("mount", "-t", "tmpfs", "-o", "size=64k", "tmpfs", folder);

    private static bool Run(string command, params string[] arguments)
    {
        using var process = Process.Start(new ProcessStartInfo(command, arguments) { RedirectStandardError = true })!;
        process.WaitForExit();
        return process.ExitCode == 0;
    }
}
