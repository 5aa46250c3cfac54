namespace PvCommon.Resource;

/// <summary>Loads no path twice at once, and keeps the latest results in memory.</summary>
public sealed class BufferedResourceProvider : FilterResourceProvider
{
    private readonly MemoryResourceProvider _cache;
    private readonly SharedLoads _loads;

    /// <param name="provider">Does the loading.</param>
    /// <param name="capacity">How many results may stay.</param>
    /// <param name="removeCount">How many go at once.</param>
    public BufferedResourceProvider(IResourceProvider provider, int capacity, int removeCount)
        : base(provider)
    {
        _cache = new(capacity, removeCount);
        _loads = new(_cache);
    }

    public override Task<T>? LoadAsync<T>(string path) => Buffer(path, () => base.LoadAsync<T>(path));

    public override Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => Buffer(path, () => base.LoadAllAsync<T>(path));

    public override void Dispose()
    {
        _loads.Clear();
        base.Dispose();
        _cache.Dispose();
    }

    private Task<T>? Buffer<T>(string path, Func<Task<T>?> load) =>
        _cache.LoadAsync<T>(path) ?? _loads.Join(path, () => load() is { } started ? _loads.KeepAsync(path, started) : null);
}
