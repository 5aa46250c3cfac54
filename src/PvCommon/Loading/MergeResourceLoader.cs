namespace PvCommon.Loader;

/// <summary>Starts two loads side by side and joins their results.</summary>
public abstract class MergeResourceLoader<T>(IResourceLoader<T> loader, IResourceLoader<T> nextLoader) : FilterResourceLoader<T>(loader)
{
    public IResourceLoader<T> NextLoader { get; } = nextLoader;

    public override Task<T> LoadAsync() => Merge(base.LoadAsync(), NextLoader.LoadAsync());

    protected abstract Task<T> Merge(Task<T> t1, Task<T> t2);
}
