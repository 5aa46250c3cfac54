/*
 * Keeps the last value seen, refreshed by reads of Item and by updates, so that a removal, which
 * arrives only as a signal, can still tell what has gone.
 */
using System.Reactive.Disposables;
using System.Reactive.Linq;

namespace PvCommon.Inventories;

/// <summary>A value that follows something else, such as one item of an inventory. It tells of updates and removals only.</summary>
public sealed class InventoryItemHolder<T> : INotifyItemChangedItem<T>
{
    private readonly Func<T?> _getCurrent;
    private T? _cache;

    internal InventoryItemHolder(Func<T?> getCurrent, IObservable<T>? sourceUpdated = null, IObservable<IIdentifiable?>? removed = null)
    {
        _getCurrent = getCurrent;
        // Filled now so that a removal before the first read has a value to tell.
        _cache = getCurrent();
        // Without an update stream, Changed completes at once and a removal stream is ignored.
        Changed = sourceUpdated is null
            ? Observable.Empty<IInventoryItemChangedArg<T>>()
            : LastingStream.Create<IInventoryItemChangedArg<T>>(observer =>
            {
                var updates = sourceUpdated.Subscribe(item =>
                {
                    _cache = item;
                    observer.OnNext(InventoryItemChangedArg.Update(item));
                });
                var removals = removed?.Subscribe(_ =>
                {
                    // Taken before the cache is cleared, or the removal would tell the default
                    // value.
                    var old = _cache;
                    _cache = default;
                    observer.OnNext(InventoryItemChangedArg.Remove(old!));
                });
                return StableCompositeDisposable.Create(updates, removals ?? Disposable.Empty);
            });
    }

    public T? Item => _cache = _getCurrent();

    public IObservable<IInventoryItemChangedArg<T>> Changed { get; }
}
