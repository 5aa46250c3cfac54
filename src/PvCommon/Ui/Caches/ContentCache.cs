using PvCommon.Support.Quarn;
using PvCommon.UI.Controls;
using Quarn;

namespace PvCommon.UI.Cache;

/// <summary>Keeps the copies of one template after their use, for the next one: the last that came back goes out first.</summary>
public sealed class ContentCache<TComponent>
    where TComponent : QuarnBehaviour
{
    private readonly Template _contentPrefab;
    private readonly Transform _cacheLayer;
    private readonly ContentCacheReleaseMode _releaseMode;
    private readonly Stack<QuarnObject> _cache = new();

    /// <param name="initialCount">How many copies to make in advance.</param>
    /// <param name="contentPrefab">Makes the copies.</param>
    /// <param name="cacheLayer">Where copies wait.</param>
    /// <param name="releaseMode">What a copy loses when it comes back.</param>
    public ContentCache(int initialCount, Template contentPrefab, Transform cacheLayer, ContentCacheReleaseMode releaseMode)
    {
        _contentPrefab = contentPrefab;
        _cacheLayer = cacheLayer;
        _releaseMode = releaseMode;
        for (var i = 0; i < initialCount; i++)
        {
            var content = CreateContent(cacheLayer);
            content.ActiveSelf = false;
            _cache.Push(content);
        }
    }

    /// <inheritdoc cref="ContentCache{TComponent}(int, Template, Transform, ContentCacheReleaseMode)"/>
    public ContentCache(int initialCount, Template contentPrefab, QuarnObject cacheLayer, ContentCacheReleaseMode releaseMode)
        : this(initialCount, contentPrefab, cacheLayer.Transform, releaseMode)
    {
    }

    public static void DestroyCache(TComponent? content) => DestroyCache(content?.Object);

    public static void DestroyCache(QuarnObject? content) => content?.Destroy();

    public TComponent? GetContent(QuarnObject parent) => GetContent(parent.Transform, parent.Layer);

    /// <summary>A waiting copy, else a new one; null when the template has no such component.</summary>
    public TComponent? GetContent(Transform parent, int? layer = null)
    {
        if (!_cache.TryPop(out var content))
        {
            content = CreateContent(parent);
        }

        if (content.GetComponent<TComponent>() is not { } component)
        {
            DestroyCache(content);
            return null;
        }

        content.Transform.SetParent(parent, false);
        if (layer is { } number)
        {
            content.SetLayerRecursively(number);
        }

        content.ActiveSelf = true;
        (component as IInitializable)?.Initialize();
        return component;
    }

    public void ReleaseContent(TComponent content)
    {
        if (!content.Exists())
        {
            return;
        }

        (content as IDisposable)?.Dispose();
        content.Object.ActiveSelf = false;
        if (_releaseMode == ContentCacheReleaseMode.ClearDataContextRecursive)
        {
            content.Object.ClearDataContextRecursive();
        }
        else if (_releaseMode == ContentCacheReleaseMode.ClearDataContext)
        {
            (content as IBindingTarget).WithDataContext(null);
        }

        if (_cacheLayer.Object.Exists())
        {
            content.Transform.SetParent(_cacheLayer, false);
        }

        _cache.Push(content.Object);
    }

    /// <summary>Destroys the waiting copies.</summary>
    public void ClearCache()
    {
        while (_cache.TryPop(out var content))
        {
            DestroyCache(content);
        }
    }

    private QuarnObject CreateContent(Transform parent) => _contentPrefab.Create(parent, worldPositionStays: false, layer: null);
}
