namespace PvCommon.Resource;

/// <summary>Keeps one object for each path. When there are too many, the oldest go in a batch.</summary>
/// <param name="inMemoryObjectCapacity">How many may stay; <see cref="int.MaxValue"/> for all.</param>
/// <param name="removeCount">How many go at once.</param>
public sealed class MemoryResourceProvider(int inMemoryObjectCapacity, int removeCount) : IWritableResourceProvider
{
    private readonly int _removeCount = Math.Min(Math.Max(removeCount, 1), inMemoryObjectCapacity);
    private readonly Queue<string> _oldestFirst = [];
    private readonly Dictionary<string, object> _objects = [];

    public Task WriteAsync(string path, object? obj)
    {
        if (path is null)
        {
            return Task.FromException(new ArgumentNullException(nameof(path)));
        }

        if (obj is not null)
        {
            var isNew = !_objects.ContainsKey(path);
            _objects[path] = obj;
            if (isNew && inMemoryObjectCapacity != int.MaxValue)
            {
                CheckCapacity(path);
            }
        }

        return Task.CompletedTask;
    }

    /// <summary>What is kept under the path goes if it has another type.</summary>
    public Task<T>? LoadAsync<T>(string path)
    {
        if (_objects.GetValueOrDefault(path) is T kept)
        {
            return Task.FromResult(kept);
        }

        _objects.Remove(path);
        return null;
    }

    public Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => LoadAsync<IEnumerable<T>>(path);

    /// <summary>Forgets everything, and stays usable.</summary>
    public void Dispose()
    {
        _oldestFirst.Clear();
        _objects.Clear();
    }

    private void CheckCapacity(string path)
    {
        _oldestFirst.Enqueue(path);
        for (var left = _oldestFirst.Count > inMemoryObjectCapacity ? _removeCount : 0; left > 0; left--)
        {
            _objects.Remove(_oldestFirst.Dequeue());
        }
    }
}
