using GeneratedCommon.Serialization;
using GeneratedCommon.Tasks;
using SystemAsync;

namespace PvCommon.Storage;

/// <summary>All who ask for one version share its load; whoever asks for another one cancels it.</summary>
public abstract class CacheManagerBase<TData> : ICacheManager
{
    private readonly AsyncFunc<string?, TData> _getAsync;
    private readonly Func<LocalCache<TData>>? _openStorage;
    private CancellationTokenSource? _canceler;
    private Task? _load;
    private string? _version;

    protected CacheManagerBase(TData data) => _getAsync = (_, _) => Task.FromResult(data);

    protected CacheManagerBase(
        AsyncFunc<string?, TData> loader, ISerializerFactory serializer, Action<TData>? onDeserialize, IStorage storage, string localPath)
    {
        _openStorage = () => new(loader, storage, serializer, onDeserialize, localPath);
        _getAsync = (version, ct) => _openStorage().GetAsync(version, noCache: false, ct);
    }

    public virtual async Task Load(string? version, CancellationToken ct = default)
    {
        if (_load is null || string.IsNullOrEmpty(version) || version != _version)
        {
            Cancel();
            _canceler = ct.ToCancellationTokenSourceOneWay();
            _version = version;
            _load = LoadAsync(version, _canceler.Token);
        }

        var load = _load;
        try
        {
            await load;
        }
        catch when (load == _load)
        {
            // The next request tries again.
            _load = null;
            throw;
        }
    }

    public void ClearStorage() => _openStorage?.Invoke().Clear();

    public void ClearMemory()
    {
        Cancel();
        Forget();
    }

    /// <summary>Takes the place of what was loaded before; if it fails, that stays.</summary>
    protected abstract void Keep(TData data);

    protected abstract void Forget();

    private async Task LoadAsync(string? version, CancellationToken ct)
    {
        var data = await _getAsync(version, ct);
        ct.ThrowIfCancellationRequested();
        Keep(data);
    }

    private void Cancel()
    {
        _canceler?.Cancel();
        _canceler = null;
        _load = null;
    }
}
