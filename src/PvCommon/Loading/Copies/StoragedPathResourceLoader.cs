using System.Collections.Concurrent;
using System.Security.Cryptography;
using GeneratedCommon;
using PvCommon.Storage;

namespace PvCommon.Loader;

/// <summary>Sees to it that a storage holds a true copy of a resource, and yields its path.</summary>
/// <remarks>Content is checked before it is stored and whenever it is used. Older copies go only once the new one is there.</remarks>
public sealed class StoragedPathResourceLoader<T> : FilterResourceLoader<T, string>
{
    private static readonly ConcurrentDictionary<string, SemaphoreSlim> LockByFolder = [];

    private readonly IResourceInfo _info;

    /// <param name="loader">Fetches the resource.</param>
    /// <param name="storage">Holds the copy.</param>
    /// <param name="serializer">Turns the resource into bytes and back.</param>
    /// <param name="filePath">In a folder that holds nothing but copies of this resource. Without it, the description names the file.</param>
    public StoragedPathResourceLoader(IResourceLoader<T> loader, IStorage storage, IBinarySerializer<T> serializer, string? filePath = null)
        : base(loader)
    {
        _info = loader.ResourceInfo ?? throw new ArgumentException("Only a described resource can be checked and stored.", nameof(loader));
        (Storage, Serializer, FilePath) = (storage, serializer, filePath ?? _info.ToFilePath());
        var folders = FilePath.Split('/', '\\')[..^1];
        FolderPath = folders is not [] && folders.All(ResourceInfoExtensions.IsPlainName)
            ? string.Join('/', folders)
            : throw new ArgumentException($"'{FilePath}' needs a folder of its own, since all other files there are deleted.", nameof(filePath));
    }

    public IStorage Storage { get; }

    public IBinarySerializer<T> Serializer { get; set; }

    public string FilePath { get; }

    /// <summary>All files in it count as copies of this resource.</summary>
    public string FolderPath { get; }

    public bool IsCached => Storage.Exists(FilePath);

    public override async Task<string> LoadAsync()
    {
        if (_info.Hash?.Length is not (2 * SHA256.HashSizeInBytes or 2 * MD5.HashSizeInBytes))
        {
            throw new ResourceLoaderException("The description must hold the whole SHA-256 or MD5 digest.", _info.Url);
        }

        // Of two loads at once, the second finds the copy of the first.
        var turn = LockByFolder.GetOrAdd(FolderPath, static _ => new SemaphoreSlim(1));
        await turn.WaitAsync();
        try
        {
            if (!IsCached || !await Task.Run(IsCopyTrue))
            {
                await SaveToStorage(await Loader.LoadAsync());
                RemoveOldCaches();
            }

            return FilePath;
        }
        finally
        {
            turn.Release();
        }
    }

    private bool IsCopyTrue()
    {
        using var copy = Storage.OpenRead(FilePath);
        return IsExpected(ComputeHash(copy));
    }

    private string ComputeHash(Stream content) =>
        Convert.ToHexStringLower(_info.Hash!.Length == 2 * MD5.HashSizeInBytes ? MD5.HashData(content) : SHA256.HashData(content));

    private bool IsExpected(string digest) => digest.Equals(_info.Hash, StringComparison.OrdinalIgnoreCase);

    private Task SaveToStorage(T data) => Task.Run(() =>
    {
        byte[]? buffer = null;
        try
        {
            buffer = data is null ? throw new ArgumentException("data is must.", nameof(data)) : data as byte[] ?? Serializer.Serialize(data);
            Validate(buffer ?? throw new ArgumentException("buffer is must.", nameof(buffer)));
            Storage.OpenFolder(FolderPath);
            Storage.Replace(FilePath, buffer);
        }
        catch (Exception exception)
        {
            Storage.Delete(FilePath);
            throw new IOException(
                $"\nFilePath: '{FilePath}'\nStorage is not null: '{Storage is not null}'\nStorage type is: '{Storage}'"
                + $"\nSerializer is not null: '{Serializer is not null}'\nSerializer type is: '{Serializer}'"
                + $"\nData is not null: '{data is not null}'\nBuffer is not null: '{buffer is not null}'\n",
                exception);
        }
    });

    private void Validate(byte[] buffer)
    {
        var digest = ComputeHash(new MemoryStream(buffer));
        if (!IsExpected(digest))
        {
            throw new ResourceLoaderException(
                $"ダウンロードしたリソースのバージョンが異なります。\r\n  ResourceInfo.Version: '{_info.Version}'\r\n  ComputedHash: '{digest}'", _info.Url);
        }
    }

    private void RemoveOldCaches()
    {
        var folder = Storage.OpenFolder(FolderPath);
        foreach (var name in folder.GetFiles().Select(Path.GetFileName).Where(name => !Path.GetFileName(FilePath).Equals(name, StringComparison.OrdinalIgnoreCase)))
        {
            folder.Delete(name!);
        }
    }
}
