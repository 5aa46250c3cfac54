using System.Reactive.Linq;
using System.Reactive.Subjects;
using GeneratedCommon.Common;

namespace PvCommon.Inventories;

/// <summary>Tells observers of changes on the thread that they live on, at once or when the caller says so.</summary>
internal sealed class ChangePublisher<T>(bool synchronized)
{
    private readonly SynchronizationContext? _sync = synchronized ? SynchronizationContext.Current : null;
    private readonly Subject<IInventoryItemChangedArg<T>> _changed = new();

    public IObservable<IInventoryItemChangedArg<T>> Changed => _changed.AsObservable();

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
