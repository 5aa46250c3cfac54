using System.Reactive.Disposables;
using PvCommon.UI.Controls;

namespace PvCommon.UI.Cache;

/// <summary>A cached view whose work and subscriptions end each time it goes back into its cache.</summary>
public class CacheableQuarnBehaviour : TypedQuarnBehaviour, IDisposable, IInitializable, ICancellationTokenSource
{
    private Lifetime _use = new();
    private bool _isInUse;

    /// <summary>Cancelled when the view goes back; a view that isn't in use has one that never is.</summary>
    public CancellationToken CancelOnRelease => _isInUse ? _use.Token : CancellationToken.None;

    CancellationToken ICancellationTokenSource.CancellationToken => CancelOnRelease;

    public CompositeDisposable OnReleaseDisposables => _use.Disposables;

    public virtual void Initialize()
    {
        if (_isInUse)
        {
            throw new InvalidOperationException("can not initialize twice");
        }

        _isInUse = true;
    }

    public virtual void Dispose()
    {
        _isInUse = false;
        _use.End();
        _use = new Lifetime();
    }

    protected override void OnDestroy()
    {
        Dispose();
        base.OnDestroy();
    }
}
