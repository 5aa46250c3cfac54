namespace PvCommon.Storage;

/// <summary>Keeps each text in a file of its own.</summary>
public sealed class LocalFolderKeyValueStorage(IStorage store, string extension = ".dat") : IKeyValueStorage
{
    public LocalFolderKeyValueStorage(string basePath, string localPath, string extension = ".dat")
        : this(new LocalFolderStorage(basePath).OpenFolder(localPath), extension)
    {
    }

    /// <summary>Those of the moment at which they are walked.</summary>
    public IEnumerable<string> Keys
    {
        get
        {
            foreach (var file in store.GetFiles())
            {
                var name = Path.GetFileName(file);
                if (name.EndsWith(extension, StringComparison.Ordinal))
                {
                    yield return name[..^extension.Length];
                }
            }
        }
    }

    public string GetPath(string key) => key + extension;

    public string? Read(string key) => store.ReadString(GetPath(key));

    public void Write(string key, string? value) => store.Write(GetPath(key), value);

    public void Delete(string key) => store.Delete(GetPath(key));
}
