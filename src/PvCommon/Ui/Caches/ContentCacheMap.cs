using GeneratedCommon.Tasks;
using Quarn;
using SystemAsync;

namespace PvCommon.UI.Cache;

/// <summary>A cache for each key. Requests for one key share the loading of its template.</summary>
/// <param name="prefabLoader">Finds the template of a key.</param>
/// <param name="cacheLayer">Where all copies wait.</param>
/// <param name="releaseMode">What a copy loses when it comes back.</param>
public sealed class ContentCacheMap<TKey, TContentType>(
    AsyncFunc<TKey, Template> prefabLoader, Transform cacheLayer, ContentCacheReleaseMode releaseMode) : IAsyncDisposable
    where TKey : notnull
    where TContentType : QuarnBehaviour
{
    private readonly Dictionary<TKey, Task<ContentCache<TContentType>>> _caches = [];
    private bool _isDisposed;

    public Transform CacheLayer => cacheLayer;

    public Task<TContentType?> GetContentAsync(TKey key, QuarnObject parent, CancellationToken ct) =>
        GetContentAsync(key, parent.Transform, ct, parent.Layer);

    /// <summary>Null when the template has no such component.</summary>
    public async Task<TContentType?> GetContentAsync(TKey key, Transform parent, CancellationToken ct, int? layer = null) =>
        (await GetContentCacheAsync(key, 1, ct)).GetContent(parent, layer);

    /// <summary>Makes the cache at the first request, which alone decides how many copies are made in advance.</summary>
    public async Task<ContentCache<TContentType>> GetContentCacheAsync(TKey key, int initialCount, CancellationToken ct)
    {
        while (true)
        {
            ct.ThrowIfCancellationRequested();
            if (_isDisposed)
            {
                throw new TaskCanceledException("The content cache is disposed.");
            }

            if (_caches.TryGetValue(key, out var creation) && creation is { IsFaulted: false, IsCanceled: false })
            {
                try
                {
                    return await creation;
                }
                catch (OperationCanceledException) when (!ct.IsCancellationRequested)
                {
                    // Whoever asked first has given up; this request hasn't.
                    continue;
                }
            }

            return await (_caches[key] = CreateContentCacheAsync(key, initialCount, ct));
        }
    }

    /// <summary>Gives a copy back to the cache that it came from.</summary>
    public void ReleaseContent(TKey key, TContentType content)
    {
        if (_isDisposed)
        {
            ContentCache<TContentType>.DestroyCache(content);
        }
        else if (!_caches.TryGetValue(key, out var creation))
        {
            throw new InvalidOperationException("Not construct ContentCache : " + key);
        }
        else if (creation.IsCompletedSuccessfully)
        {
            creation.Result.ReleaseContent(content);
        }
        else
        {
            creation.OnSuccess(cache => cache.ReleaseContent(content)).FireAndForget();
        }
    }

    public Task PreloadContentsAsync(TKey[] keys, CancellationToken ct) =>
        PreloadContentsAsync(Array.ConvertAll(keys, static key => (key, 1)), ct);

    /// <summary>Makes the caches one after another, each with so many copies.</summary>
    public async Task PreloadContentsAsync((TKey Key, int InitialCount)[] contents, CancellationToken ct)
    {
        foreach (var (key, initialCount) in contents)
        {
            await GetContentCacheAsync(key, initialCount, ct);
        }
    }

    /// <summary>Destroys all waiting copies; those still in use are destroyed when they come back.</summary>
    public async ValueTask DisposeAsync()
    {
        if (!_isDisposed)
        {
            _isDisposed = true;
            await Task.WhenAll(_caches.Values.Select(ClearCache));
        }
    }

    private static async Task ClearCache(Task<ContentCache<TContentType>> creation)
    {
        if (creation is { IsFaulted: false, IsCanceled: false } && await creation.NoThrowOnCancel() is { IsCanceled: false })
        {
            creation.Result.ClearCache();
        }
    }

    private async Task<ContentCache<TContentType>> CreateContentCacheAsync(TKey key, int initialCount, CancellationToken ct)
    {
        var template = await prefabLoader(key, ct);
        ct.ThrowIfCancellationRequested();
        return new ContentCache<TContentType>(initialCount, template, cacheLayer, releaseMode);
    }
}
