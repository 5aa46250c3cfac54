using Quarn;

namespace PvCommon.Storage;

/// <summary>Keeps small files as Base64 texts among the preferences. It has no real folders, and can neither list, move nor copy.</summary>
/// <param name="basePath">What all its keys begin with.</param>
/// <param name="preferences">Without them, those in the player's data folder.</param>
public sealed class NookboxStorage(string basePath, IKeyValueStorage? preferences = null) : ILocalStorage
{
    public string BasePath => basePath;

    private IKeyValueStorage Preferences => preferences ??= new LocalFolderKeyValueStorage(Platform.PersistentFolder, "Preferences");

    public IStorage OpenFolder(string path) => new NookboxStorage($"{basePath}_{path}", preferences);

    public Stream OpenRead(string path) => new NookboxStream(GetKey(path), Preferences);

    public Stream OpenWrite(string path)
    {
        Delete(path);
        return new NookboxStream(GetKey(path), Preferences);
    }

    public void Replace(string path, ReadOnlySpan<byte> content) => Preferences.Write(GetKey(path), Convert.ToBase64String(content));

    /// <summary>Leaves the entries where they are.</summary>
    public void Delete()
    {
    }

    public void Delete(string path) => Preferences.Delete(GetKey(path));

    /// <summary>Goes by the beginning of the keys, so the files of inner folders go too.</summary>
    public void DeleteAll()
    {
        string[] prefixes = [GetKey(""), Uri.EscapeDataString(basePath + "/")];
        foreach (var key in Preferences.Keys.Where(key => prefixes.Any(prefix => key.StartsWith(prefix, StringComparison.Ordinal))).ToArray())
        {
            Preferences.Delete(key);
        }
    }

    public bool Exists(string path) => Preferences.Read(GetKey(path)) is not null;

    public void Move(string sourceFileName, string destFileName) => throw new NotSupportedException("Preferences can't be moved: read and write them.");

    public void Copy(string sourceFileName, string destFileName, bool overwrite) => throw new NotSupportedException("Preferences can't be copied: read and write them.");

    public IEnumerable<string> GetFiles() => [];

    public IEnumerable<string> GetFolders() => [];

    /// <summary>A key may become the name of a file, so a slash must not stay in it.</summary>
    private string GetKey(string path) => Uri.EscapeDataString($"{basePath}_{path}");
}
