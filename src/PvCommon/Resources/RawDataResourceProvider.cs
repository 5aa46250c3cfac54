using GeneratedCommon.Tasks;
using Quarn;

namespace PvCommon.Resource.Quarn;

/// <summary>Gives files that the engine doesn't interpret as byte arrays, and everything else as it is.</summary>
public sealed class RawDataResourceProvider(IResourceProvider inner) : IResourceProvider
{
    public Task<T>? LoadAsync<T>(string path) => typeof(T) == typeof(byte[])
        ? inner.LoadAsync<TextAsset>(path)?.OnSuccess(asset => (T)(object)asset.Bytes)
        : inner.LoadAsync<T>(path);

    public Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => typeof(T) == typeof(byte[])
        ? inner.LoadAllAsync<TextAsset>(path)?.OnSuccess(assets => assets.Select(asset => (T)(object)asset.Bytes))
        : inner.LoadAllAsync<T>(path);

    public void Dispose() => inner.Dispose();
}
