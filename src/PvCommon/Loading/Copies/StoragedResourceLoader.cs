using PvCommon.Storage;

namespace PvCommon.Loader;

/// <summary>Fetches a resource once, and always yields what its stored copy holds.</summary>
public sealed class StoragedResourceLoader<T>(IResourceLoader<T> loader, IStorage storage, IBinarySerializer<T> serializer) : FilterResourceLoader<T, T>(loader)
{
    private readonly StoragedPathResourceLoader<T> _pathLoader = new(loader, storage, serializer);

    public override async Task<T> LoadAsync() => serializer.Deserialize(
        storage.ReadBytes(await _pathLoader.LoadAsync()) ?? throw new ResourceLoaderException("リソースの保存に失敗しました。", ResourceInfo?.Url));
}
