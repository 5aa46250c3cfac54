using GeneratedCommon.Tasks;

namespace PvCommon.Resource;

/// <summary>Lets all who ask for a path while it loads share that load.</summary>
/// <param name="cache">Gets what is to be kept.</param>
internal sealed class SharedLoads(IWritableResourceProvider? cache)
{
    private readonly Dictionary<string, Func<Task<object?>>> _running = [];

    /// <summary>Joins the running load of a path, or else starts one.</summary>
    public Task<T>? Join<T>(string path, Func<Task<T>?> start)
    {
        lock (_running)
        {
            if (_running.TryGetValue(path, out var join))
            {
                return join().OnSuccess(static asset => (T)asset!);
            }

            var load = start() is { } started ? ForgetAfterAsync(path, started) : null;
            if (load is { IsCompleted: false })
            {
                _running[path] = async () => await load;
            }

            return load;
        }
    }

    /// <summary>The same load, whose result also goes into the cache.</summary>
    public async Task<T> KeepAsync<T>(string path, Task<T> load)
    {
        var asset = await load;
        cache?.WriteAsync(path, asset).FireAndForget();
        return asset;
    }

    public void Clear()
    {
        lock (_running)
        {
            _running.Clear();
        }
    }

    /// <summary>Forgets the load before anybody hears of its end, so that a second try after a failure is a new load.</summary>
    private async Task<T> ForgetAfterAsync<T>(string path, Task<T> load)
    {
        try
        {
            return await load;
        }
        finally
        {
            lock (_running)
            {
                _running.Remove(path);
            }
        }
    }
}
