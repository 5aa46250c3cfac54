using System.Diagnostics.CodeAnalysis;
using GeneratedCommon.Serialization;
using Quarn;
using SystemAsync;

namespace PvCommon.Storage;

/// <summary>Keeps a loaded value in a file, and beside it the version for which it was loaded. Each object serves one load.</summary>
/// <remarks>The callback completes the value, whether it was stored or has just been loaded.</remarks>
public sealed class LocalCache<T>(
    AsyncFunc<string?, T> loader, IStorage storage, ISerializerFactory serializer, Action<T>? onDeserialize, string localPath)
{
    private readonly string _versionPath = localPath + ".version";
    private Task<T>? _task;

    /// <summary>Keeps the stored value only if it belongs to the version, for which the next one is then stored.</summary>
    public void CheckVersion(string? version)
    {
        if (string.IsNullOrEmpty(version) || ReadVersion() != version)
        {
            storage.Delete(localPath);
            storage.Write(_versionPath, version);
        }
    }

    public void Clear()
    {
        storage.Delete(localPath);
        storage.Delete(_versionPath);
    }

    /// <summary>The stored value if it belongs to the version and may be used, else a newly loaded one.</summary>
    public async Task<T> GetAsync(string? version, bool noCache, CancellationToken ct = default)
    {
        if (noCache)
        {
            Clear();
        }
        else
        {
            CheckVersion(version);
        }

        return await GetAsync(version, ct);
    }

    /// <summary>The stored value, whatever its version, else a newly loaded one.</summary>
    public Task<T> GetAsync(string? version, CancellationToken ct = default) => _task ??= LoadAsync(version, ct);

    private string? ReadVersion()
    {
        try
        {
            return storage.ReadString(_versionPath);
        }
        catch (Exception exception)
        {
            // Counts as another version: the value is loaded again.
            Log.Warning($"The version file {_versionPath} can't be read and is replaced: {exception.Message}");
            return null;
        }
    }

    private async Task<T> LoadAsync(string? version, CancellationToken ct)
    {
        if (TryReadStored(out var stored))
        {
            return stored;
        }

        try
        {
            var value = await loader(version, ct);
            ct.ThrowIfCancellationRequested();
            onDeserialize?.Invoke(value);
            storage.Write(localPath, serializer.SerializeToBytes(value));
            return value;
        }
        catch (Exception exception)
        {
            // After a cancellation the files may already belong to a load of another version.
            if (!ct.IsCancellationRequested)
            {
                Clear();
            }

            throw new AggregateException($"GetAsyncInternal has Exception Version:{version} localPath:{localPath}", exception);
        }
    }

    private bool TryReadStored([MaybeNullWhen(false)] out T value)
    {
        try
        {
            if (storage.ReadBytes(localPath) is { } data && serializer.Deserialize<T>(data) is { } stored)
            {
                onDeserialize?.Invoke(stored);
                value = stored;
                return true;
            }
        }
        catch (Exception exception)
        {
            // A copy can always be loaded again.
            Log.Warning($"The stored copy {localPath} can't be read and is replaced: {exception.Message}");
        }

        value = default;
        return false;
    }
}
