namespace Gloamvale.Content.Building;

/// <summary>Where the builder reads and writes, whatever folder it was started in.</summary>
internal static class Folders
{
    public static string Root { get; } = FindRoot();

    /// <summary>What authors write.</summary>
    public static string Sources { get; } = Path.Combine(Root, "content");

    /// <summary>The files of the content bundle, below their asset names.</summary>
    public static string Products { get; } = Path.Combine(Root, "artifacts", "content");

    /// <summary>All of them in one file.</summary>
    public static string Bundle { get; } = Path.Combine(Root, "artifacts", "gloamvale.bundle");

    /// <summary>For each product, the fingerprint of what it was made from.</summary>
    public static string Stamps { get; } = Path.Combine(Root, "artifacts", "stamps");

    public static string Code(string name) => Path.Combine(Root, "src", "Gloamvale.Content", name);

    private static string FindRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            if (File.Exists(Path.Combine(folder.FullName, "Gloamvale.slnx")))
            {
                return folder.FullName;
            }
        }

        throw new DirectoryNotFoundException($"No Gloamvale.slnx above {AppContext.BaseDirectory}: run the content builder from its place in the repository.");
    }
}
