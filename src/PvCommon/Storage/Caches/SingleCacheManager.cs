using GeneratedCommon.Serialization;
using SystemAsync;

namespace PvCommon.Storage;

/// <summary>A single value.</summary>
public sealed class SingleCacheManager<T> : CacheManagerBase<T>
{
    /// <summary>Takes data that are at hand: they are loaded when <see cref="ICacheManager.Load"/> returns.</summary>
    public SingleCacheManager(T data)
        : base(data)
    {
    }

    /// <summary>Asks the loader only for what the storage doesn't hold.</summary>
    public SingleCacheManager(
        AsyncFunc<string?, T> loader, ISerializerFactory serializer, Action<T>? onDeserialize, IStorage storage, string localPath)
        : base(loader, serializer, onDeserialize, storage, localPath)
    {
    }

    /// <summary>The type's default value until it is loaded.</summary>
    public T? Item { get; private set; }

    protected override void Keep(T data) => Item = data;

    protected override void Forget() => Item = default;
}
