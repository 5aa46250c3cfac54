using System.Reactive.Subjects;
using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Common;

namespace PvCommon.Inventories;

/// <summary>Tells observers of changes on the thread that they live on, at once or when the caller says so.</summary>
internal sealed class ChangePublisher<T>(bool synchronized) : IObservable<IInventoryItemChangedArg<T>>
{
    private readonly SynchronizationContext? _sync = synchronized ? SynchronizationContext.Current : null;
    private readonly Subject<IInventoryItemChangedArg<T>> _changed = new();

    /// <summary>An observer that fails is reported. The change goes on: others still have to hear of it, and more may follow.</summary>
    public IDisposable Subscribe(IObserver<IInventoryItemChangedArg<T>> observer) =>
        _changed.Subscribe(arg => Application.Current.Invoke(() => observer.OnNext(arg)));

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
