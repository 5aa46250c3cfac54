namespace PvCommon.Storage;

/// <summary>A folder of the file system.</summary>
public sealed class LocalFolderStorage : ILocalStorage
{
    public LocalFolderStorage(string basePath)
    {
        BasePath = basePath;
        Directory.CreateDirectory(basePath);
    }

    public string BasePath { get; }

    public IStorage OpenFolder(string path) => new LocalFolderStorage(GetFullPath(path));

    public Stream OpenRead(string path) => new FileStream(GetFullPath(path), FileMode.Open, FileAccess.Read, FileShare.ReadWrite | FileShare.Delete);

    public Stream OpenWrite(string path) => new FileStream(GetFullPath(path), FileMode.Create, FileAccess.ReadWrite, FileShare.None);

    public void Replace(string path, ReadOnlySpan<byte> content)
    {
        using var file = new UnfinishedFile(GetFullPath(path));
        file.Content.Write(content);
        file.Finish(overwrite: true);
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
        RequireFile(GetFullPath(sourceFileName));
        using var source = OpenRead(sourceFileName);
        using var copy = new UnfinishedFile(GetFullPath(destFileName));
        source.CopyTo(copy.Content);
        copy.Finish(overwrite);
    }

    public void DeleteAll() => Array.ForEach(Directory.GetFiles(BasePath), File.Delete);

    /// <summary>Deletes what interrupted writes left behind. Nobody may be writing to the folder.</summary>
    public void DeleteUnfinishedFiles() => Array.ForEach(Directory.GetFiles(BasePath, "*" + UnfinishedFile.Extension), File.Delete);

    /// <summary>Leaves out what an interrupted write left behind.</summary>
    public IEnumerable<string> GetFiles() => Directory.GetFiles(BasePath).Where(file => !file.EndsWith(UnfinishedFile.Extension, StringComparison.Ordinal));

    public IEnumerable<string> GetFolders() => Directory.GetDirectories(BasePath).Select(folder => Path.GetFileName(folder));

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
