using System.Collections.ObjectModel;
using PvCommon;

namespace InGame;

/// <summary>A list that tells what is added to it and how many elements it holds.</summary>
public sealed class ReactiveList<T> : Collection<T>
{
    private readonly LastingSubject<T> _added = new();
    private readonly ReactiveProperty<int> _count = new(0);

    /// <summary>Each element that is added, but none that only takes another's place.</summary>
    public IObservable<T> ObserveAdd => _added;

    public IObservable<int> ObserveCountChanged => _count;

    protected override void InsertItem(int index, T item)
    {
        base.InsertItem(index, item);
        _added.OnNext(item);
        _count.Value = Count;
    }

    protected override void RemoveItem(int index)
    {
        base.RemoveItem(index);
        _count.Value = Count;
    }

    protected override void ClearItems()
    {
        base.ClearItems();
        _count.Value = 0;
    }
}
