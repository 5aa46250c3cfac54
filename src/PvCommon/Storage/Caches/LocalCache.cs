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
    /// <param name="version">What the value must belong to.</param>
    /// <param name="path">The file that names the version, if not the usual one.</param>
    public void CheckVersion(string? version, string? path = null)
    {
        if (!IsStored(version, path ?? _versionPath))
        {
            storage.Delete(localPath);
            storage.Write(path ?? _versionPath, version);
        }
    }

    public void Clear()
    {
        storage.Delete(localPath);
        storage.Delete(_versionPath);
    }

    /// <summary>The stored value if it belongs to the version and may be used, else a newly loaded one.</summary>
    /// <remarks>The copy of another version stays until the new value is there.</remarks>
    public async Task<T> GetAsync(string? version, bool noCache, CancellationToken ct = default)
    {
        if (noCache)
        {
            Clear();
        }

        return await (_task ??= IsStored(version, _versionPath) ? GetAsync(version, ct) : LoadAsync(version, writesVersion: !noCache, ct));
    }

    /// <summary>The stored value, whatever its version, else a newly loaded one.</summary>
    public Task<T> GetAsync(string? version, CancellationToken ct = default) =>
        _task ??= TryReadStored(out var stored) ? Task.FromResult(stored) : LoadAsync(version, writesVersion: true, ct);

    private bool IsStored(string? version, string versionPath)
    {
        try
        {
            return !string.IsNullOrEmpty(version) && storage.ReadString(versionPath) == version;
        }
        catch (Exception exception)
        {
            // Counts as another version: the value is loaded again.
            Log.Warning($"The version file {versionPath} can't be read and is replaced: {exception.Message}");
            return false;
        }
    }

    private async Task<T> LoadAsync(string? version, bool writesVersion, CancellationToken ct)
    {
        try
        {
            var value = await loader(version, ct);
            ct.ThrowIfCancellationRequested();
            onDeserialize?.Invoke(value);
            Store(serializer.SerializeToBytes(value), writesVersion ? version : null);
            return value;
        }
        catch (Exception exception)
        {
            throw new AggregateException($"GetAsyncInternal has Exception Version:{version} localPath:{localPath}", exception);
        }
    }

    /// <summary>In this order a killed program never leaves a value under the name of another version.</summary>
    private void Store(byte[] data, string? version)
    {
        try
        {
            storage.Delete(_versionPath);
            storage.Write(localPath, data);
            if (version is not null)
            {
                storage.Write(_versionPath, version);
            }
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The copy {localPath} can't be stored, so it will be loaded again: {exception.Message}");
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
