using System.Reactive.Disposables;
using System.Reactive.Subjects;

namespace PvCommon.Inventories;

/// <summary>Shows one of several values and steps through them, around the ends.</summary>
public sealed class InventoryIndexedItemHolder<T> : INotifyItemChangedItem<T>
    where T : IIdentifiable
{
    private readonly InventoryItemHolder<T>[] _holders;
    private readonly Subject<int> _indexChanged = new();
    private int _index;

    /// <param name="holders">The values.</param>
    /// <param name="startId">The key of the one to start with; without it, or when it is missing, the first.</param>
    public InventoryIndexedItemHolder(IEnumerable<InventoryItemHolder<T>> holders, Identity startId = default)
    {
        _holders = [.. holders];
        if (startId.HasValue)
        {
            _index = Math.Max(0, Array.FindIndex(_holders, holder => holder.Item is { } item && item.Id == startId));
        }

        Changed = LastingStream.Create<IInventoryItemChangedArg<T>>(observer => new CompositeDisposable(
        [
            .. _holders.Select((holder, i) => holder.Changed.Where(_ => i == _index).Subscribe(arg => observer.OnNext(arg))),
            _indexChanged.Subscribe(i => observer.OnNext(InventoryItemChangedArg.Update(_holders[i].Item!))),
        ]));
    }

    public T? Item => _holders[_index].Item;

    public T? NextItem => _holders[ClampIndex(_index + 1)].Item;

    public T? PreviousItem => _holders[ClampIndex(_index - 1)].Item;

    public IObservable<IInventoryItemChangedArg<T>> Changed { get; }

    public int Index
    {
        get => _index;
        set
        {
            _index = ClampIndex(value);
            _indexChanged.OnNext(_index);
        }
    }

    public void MoveNext() => Index++;

    public void MovePrevious() => Index--;

    /// <summary>Calls with the present value at once, then with every later one.</summary>
    public IDisposable Subscribe(Action<T?> action)
    {
        action(Item);
        return Changed.Subscribe(arg => action(arg.Item));
    }

    private int ClampIndex(int value) =>
        _holders.Length == 0 ? value : (value % _holders.Length + _holders.Length) % _holders.Length;
}
