namespace PvCommon.Resource;

/// <summary>Asks its providers in their order; the first that has an asset answers, even if it then fails to load it.</summary>
public class ResourceProviderGroup : IResourceProvider
{
    /// <summary>They are disposed with the group.</summary>
    public List<IResourceProvider> Children { get; } = [];

    public Task<T>? LoadAsync<T>(string path) => FindFirst(child => child.LoadAsync<T>(path));

    public Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => FindFirst(child => child.LoadAllAsync<T>(path));

    public void Dispose()
    {
        foreach (var child in Children)
        {
            child.Dispose();
        }
    }

    private Task<T>? FindFirst<T>(Func<IResourceProvider, Task<T>?> load) => Children.Select(load).FirstOrDefault(task => task is not null);
}
