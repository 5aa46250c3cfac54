using Quarn;

namespace PvCommon.UI.Cache;

/// <summary>A cache for each key, with templates that are there at once.</summary>
/// <param name="prefabLoader">Finds the template of a key.</param>
/// <param name="cacheLayer">Where all copies wait.</param>
public sealed class SyncContentCacheMap<TKey, TContentType>(Func<TKey, Template> prefabLoader, Transform cacheLayer) : IDisposable
    where TKey : notnull
    where TContentType : QuarnBehaviour
{
    private readonly Dictionary<TKey, ContentCache<TContentType>> _caches = [];
    private bool _isDisposed;

    /// <summary>Null when the template has no such component.</summary>
    public TContentType? GetContent(TKey key, QuarnObject parent)
    {
        if (_isDisposed)
        {
            throw new TaskCanceledException("The content cache is disposed.");
        }

        if (!_caches.TryGetValue(key, out var cache))
        {
            _caches[key] = cache = GetContentCache(key);
        }

        return cache.GetContent(parent);
    }

    /// <summary>A new cache, which belongs to the caller.</summary>
    public ContentCache<TContentType> GetContentCache(TKey key) =>
        new(1, prefabLoader(key), cacheLayer, ContentCacheReleaseMode.ClearDataContextRecursive);

    /// <summary>Gives a copy back to the cache that it came from.</summary>
    public void ReleaseContent(TKey key, TContentType content)
    {
        if (_isDisposed)
        {
            ContentCache<TContentType>.DestroyCache(content);
        }
        else if (_caches.TryGetValue(key, out var cache))
        {
            cache.ReleaseContent(content);
        }
        else
        {
            throw new InvalidOperationException("Not construct ContentCache : " + key);
        }
    }

    /// <summary>Destroys all waiting copies; those still in use are destroyed when they come back.</summary>
    public void Dispose()
    {
        foreach (var cache in _caches.Values)
        {
            cache.ClearCache();
        }

        _isDisposed = true;
    }
}
