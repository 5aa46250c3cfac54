namespace PvCommon.Resource;

/// <summary>Hands every load to another provider, and calls its hooks around those that this one takes.</summary>
public abstract class FilterResourceProvider(IResourceProvider provider) : IResourceProvider
{
    /// <summary>It is disposed with the filter.</summary>
    public IResourceProvider Inner => provider;

    public virtual Task<T>? LoadAsync<T>(string path) => Load(path, Inner.LoadAsync<T>(path));

    public virtual Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => Load(path, Inner.LoadAllAsync<T>(path));

    public virtual void Dispose() => Inner.Dispose();

    /// <summary>Calls the hooks around a load that has begun.</summary>
    protected Task<T>? Load<T>(string path, Task<T>? loadingTask)
    {
        return loadingTask is null ? null : FilterAsync();

        async Task<T> FilterAsync() => await EndLoad(path, await OnLoading(path, BeginAsync()));

        async Task<T> BeginAsync()
        {
            await BeginLoad(path);
            return await loadingTask;
        }
    }

    /// <summary>Runs beside the load, whose result waits for it.</summary>
    protected virtual Task BeginLoad(string path) => Task.CompletedTask;

    protected virtual Task<T> OnLoading<T>(string path, Task<T> t) => t;

    /// <summary>Comes only after a success.</summary>
    protected virtual Task<T> EndLoad<T>(string path, T result) => Task.FromResult(result);
}
