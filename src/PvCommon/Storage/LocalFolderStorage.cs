namespace PvCommon.Storage;

/// <summary>A folder of the file system.</summary>
public sealed class LocalFolderStorage : ILocalStorage
{
    /// <summary>Marks a file that is being written; what an interrupted write leaves behind is no file of the storage.</summary>
    private const string UnfinishedExtension = ".unfinished";

    public LocalFolderStorage(string basePath)
    {
        BasePath = basePath;
        Directory.CreateDirectory(basePath);
    }

    public string BasePath { get; }

    public IStorage OpenFolder(string path) => new LocalFolderStorage(GetFullPath(path));

    public Stream OpenRead(string path) => new FileStream(GetFullPath(path), FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);

    public Stream OpenWrite(string path) => Create(GetFullPath(path));

    public void Replace(string path, ReadOnlySpan<byte> content)
    {
        var fullPath = GetFullPath(path);
        var unfinished = fullPath + UnfinishedExtension;
        using (var file = Create(unfinished))
        {
            file.Write(content);

            // The new name must not reach the disk before the content does.
            file.Flush(flushToDisk: true);
        }

        File.Move(unfinished, fullPath, overwrite: true);
    }

    public void Delete() => DeleteAt(BasePath);

    public void Delete(string path)
    {
        var fullPath = GetFullPath(path);
        if (Path.GetRelativePath(BasePath, fullPath) == ".")
        {
            throw new ArgumentException($"'{path}' is the storage itself: delete that without a path.", nameof(path));
        }

        DeleteAt(fullPath);
    }

    public bool Exists(string path) => Path.Exists(GetFullPath(path));

    public void Move(string sourceFileName, string destFileName)
    {
        var source = GetFullPath(sourceFileName);
        var destination = GetFullPath(destFileName);
        if (Directory.Exists(source))
        {
            Directory.Move(source, destination);
        }
        else
        {
            RequireFile(source);
            File.Move(source, destination);
        }
    }

    public void Copy(string sourceFileName, string destFileName, bool overwrite)
    {
        var source = GetFullPath(sourceFileName);
        RequireFile(source);
        File.Copy(source, GetFullPath(destFileName), overwrite);
    }

    public IEnumerable<string> GetFiles() => Directory.GetFiles(BasePath).Where(file => !file.EndsWith(UnfinishedExtension, StringComparison.Ordinal));

    public IEnumerable<string> GetFolders() => Directory.GetDirectories(BasePath).Select(folder => Path.GetFileName(folder));

    private static FileStream Create(string fullPath) => new(fullPath, FileMode.Create, FileAccess.ReadWrite, FileShare.None);

    private static void DeleteAt(string fullPath)
    {
        if (Directory.Exists(fullPath))
        {
            Directory.Delete(fullPath, recursive: true);
        }
        else if (File.Exists(fullPath))
        {
            File.Delete(fullPath);
        }
    }

    private static void RequireFile(string fullPath)
    {
        if (!File.Exists(fullPath))
        {
            throw new FileNotFoundException($"There is no file {fullPath}.", fullPath);
        }
    }

    /// <summary>Also takes absolute paths inside the folder, such as those of <see cref="GetFiles"/>.</summary>
    private string GetFullPath(string path)
    {
        var fullPath = Path.Combine(BasePath, path);
        var relativePath = Path.GetRelativePath(BasePath, fullPath);
        if (Path.IsPathRooted(relativePath) || relativePath.Split(Path.DirectorySeparatorChar)[0] == "..")
        {
            throw new ArgumentException($"'{path}' leads out of the folder {BasePath}.", nameof(path));
        }

        return fullPath;
    }
}
