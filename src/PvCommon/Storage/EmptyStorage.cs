namespace PvCommon.Storage;

/// <summary>Keeps nothing.</summary>
public readonly struct EmptyStorage : IStorage
{
    public IStorage OpenFolder(string path) => this;

    public Stream OpenRead(string path) => throw new FileNotFoundException("An empty storage has no files.", path);

    public Stream OpenWrite(string path) => Stream.Null;

    public void Replace(string path, ReadOnlySpan<byte> content)
    {
    }

    public void Delete()
    {
    }

    public void Delete(string path)
    {
    }

    public void DeleteAll()
    {
    }

    public bool Exists(string path) => false;

    public void Move(string sourceFileName, string destFileName)
    {
    }

    public void Copy(string sourceFileName, string destFileName, bool overwrite)
    {
    }

    public IEnumerable<string> GetFiles() => [];

    public IEnumerable<string> GetFolders() => [];
}
