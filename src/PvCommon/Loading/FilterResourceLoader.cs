using GeneratedCommon;

namespace PvCommon.Loader;

/// <summary>Gives a type to what another loader yields. Asked without a type, it is that loader.</summary>
public abstract class FilterResourceLoader<T>(IResourceLoader loader) : IResourceLoader<T>
{
    public IResourceInfo? ResourceInfo => loader.ResourceInfo;

    public virtual async Task<T> LoadAsync() => await loader.LoadAsync() is { } result ? (T)result : default!;

    Task<object?> IResourceLoader.LoadAsync() => loader.LoadAsync();
}
