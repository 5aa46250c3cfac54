using PvCommon.Loader;

namespace PvCommon.Resource;

/// <summary>Repeats a failed load at once. What the other provider lacks, this one lacks too.</summary>
/// <param name="provider">It is disposed with this one.</param>
/// <param name="retryMax">How many attempts may follow the first.</param>
public sealed class RetryableResourceProvider(IResourceProvider provider, int retryMax) : IResourceProvider
{
    public Task<T>? LoadAsync<T>(string path) => Repeat(path, provider.LoadAsync<T>);

    public Task<IEnumerable<T>>? LoadAllAsync<T>(string path) => Repeat(path, provider.LoadAllAsync<T>);

    public void Dispose() => provider.Dispose();

    private static Task<T>? Attempt<T>(string path, Func<string, Task<T>?> load)
    {
        try
        {
            return load(path);
        }
        catch (Exception exception)
        {
            return Task.FromException<T>(exception);
        }
    }

    private Task<T>? Repeat<T>(string path, Func<string, Task<T>?> load) => Attempt(path, load) is { } first ? RepeatAsync(path, load, first) : null;

    private async Task<T> RepeatAsync<T>(string path, Func<string, Task<T>?> load, Task<T> attempt)
    {
        for (var retries = 0; ; retries++)
        {
            try
            {
                return await attempt;
            }
            catch (Exception exception) when (exception is not OperationCanceledException && retries < retryMax)
            {
                attempt = Attempt(path, load) ?? throw new ResourceLoaderException("The asset has gone since its load failed.", path, exception);
            }
        }
    }
}
