using GeneratedCommon;

namespace PvCommon.Loader;

/// <summary>A loader that fetches its resource itself.</summary>
public abstract class ResourceLoader<T>(IResourceInfo? info) : IResourceLoader<T>
{
    public IResourceInfo? ResourceInfo { get; } = info;

    public abstract Task<T> LoadAsync();
}
