using GeneratedCommon.Tasks;
using Quarn;
using SystemAsync;

namespace PvCommon.UI.Cache;

/// <summary>One cache whose template is loaded at the first request, once and for all.</summary>
/// <param name="initialCount">How many copies to make in advance.</param>
/// <param name="prefabLoader">Finds the template.</param>
/// <param name="cacheLayer">Where copies wait; what still waits there at the end goes with it.</param>
/// <param name="releaseMode">What a copy loses when it comes back.</param>
public sealed class AsyncContentCache<TComponent>(
    int initialCount, AsyncFunc<Template?> prefabLoader, Transform cacheLayer, ContentCacheReleaseMode releaseMode) : IAsyncDisposable
    where TComponent : QuarnBehaviour
{
    private Task<ContentCache<TComponent>>? _cache;
    private bool _isDisposed;

    public Task<TComponent?> GetContentAsync(QuarnObject parent, CancellationToken ct) =>
        GetContentAsync(parent.Transform, ct, parent.Layer);

    /// <summary>Null when the template has no such component.</summary>
    public async Task<TComponent?> GetContentAsync(Transform parent, CancellationToken ct, int? layer = null)
    {
        var cache = await GetContentCache();
        ct.ThrowIfCancellationRequested();
        return cache.GetContent(parent, layer);
    }

    public Task<ContentCache<TComponent>> GetContentCache()
    {
        ObjectDisposedException.ThrowIf(_isDisposed, this);
        return _cache ??= CreateAsync();
    }

    public Task PreloadContentAsync() => GetContentCache();

    /// <summary>Gives a copy back; once there is no cache, it is destroyed.</summary>
    public void ReleaseContent(TComponent content)
    {
        if (_cache is null)
        {
            ContentCache<TComponent>.DestroyCache(content);
        }
        else if (_cache.IsCompleted)
        {
            _cache.GetAwaiter().GetResult().ReleaseContent(content);
        }
        else
        {
            _cache.OnSuccess(cache => cache.ReleaseContent(content)).FireAndForget();
        }
    }

    public async ValueTask DisposeAsync()
    {
        _isDisposed = true;
        var cache = _cache;
        _cache = null;
        if (cache is not null)
        {
            await cache;
        }
    }

    private async Task<ContentCache<TComponent>> CreateAsync()
    {
        var template = await prefabLoader(CancellationToken.None) ?? throw new FileNotFoundException("prefab not found");
        return new ContentCache<TComponent>(initialCount, template, cacheLayer, releaseMode);
    }
}
