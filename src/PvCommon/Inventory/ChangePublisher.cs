/*
 * Sends changes to subscribers through one subject, at once or when the disposable that Publish
 * returns is disposed.
 */
using GeneratedCommon.Common;

namespace PvCommon.Inventories;

/// <summary>Tells observers of changes on the thread that they live on, at once or when the caller says so.</summary>
internal sealed class ChangePublisher<T>(bool synchronized) : IObservable<IInventoryItemChangedArg<T>>
{
    /// <summary>
    /// Captured at construction, so the creating thread decides. Null, also when that thread has no
    /// context, means that observers run on the publishing thread.
    /// </summary>
    private readonly SynchronizationContext? _sync = synchronized ? SynchronizationContext.Current : null;
    private readonly LastingSubject<IInventoryItemChangedArg<T>> _changed = new();

    public IDisposable Subscribe(IObserver<IInventoryItemChangedArg<T>> observer) => _changed.Subscribe(observer);

    public ActionDisposable Publish(IInventoryItemChangedArg<T> arg, bool deferred)
    {
        if (deferred)
        {
            return new ActionDisposable(() => OnChanged(arg));
        }

        OnChanged(arg);
        return ActionDisposable.Null;
    }

    private void OnChanged(IInventoryItemChangedArg<T> arg)
    {
        // On the captured context, observers have run when this returns; otherwise Post queues the
        // call.
        if (_sync is null || _sync == SynchronizationContext.Current)
        {
            _changed.OnNext(arg);
        }
        else
        {
            _sync.Post(state => _changed.OnNext((IInventoryItemChangedArg<T>)state!), arg);
        }
    }
}
