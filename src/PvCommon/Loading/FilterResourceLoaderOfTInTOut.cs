using GeneratedCommon;

namespace PvCommon.Loader;

/// <summary>Makes something else of what another loader yields.</summary>
public abstract class FilterResourceLoader<TIn, TOut>(IResourceLoader<TIn> loader) : IResourceLoader<TOut>
{
    public IResourceInfo? ResourceInfo => Loader.ResourceInfo;

    protected IResourceLoader<TIn> Loader { get; } = loader;

    public abstract Task<TOut> LoadAsync();
}
