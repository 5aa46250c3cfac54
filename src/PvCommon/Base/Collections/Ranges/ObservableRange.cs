/*
 * Turns changes of the source or of the range into one kind of event. The setters and the source's
 * own change event all lead to Notify, which raises a reset; subclasses supply Items, from which
 * reads are answered afresh.
 */
using System.Collections.Specialized;

namespace PvCommon.Collections;

/// <summary>A part of a source that announces every change as a reset.</summary>
public abstract class ObservableRange<T> : ReadOnlyListView<T>, IList<T>, INotifyCollectionChanged
{
    public event NotifyCollectionChangedEventHandler? CollectionChanged;

    public IEnumerable<T>? Source
    {
        get;
        set
        {
            (field as INotifyCollectionChanged)?.CollectionChanged -= OnSourceChanged;
            // The old source must be unhooked before this line, while the field still holds it,
            // and the new one hooked after.
            field = value;
            (field as INotifyCollectionChanged)?.CollectionChanged += OnSourceChanged;
            Notify();
        }
    }

    public int TakeCount
    {
        get;
        set
        {
            field = value;
            Notify();
        }
    }

    /// <summary>Counts in the source's order, and gives the default outside the range.</summary>
    public T this[int index]
    {
        get => GetItem(index)!;
        set => throw ReadOnly();
    }

    int IList<T>.IndexOf(T item) => IndexOf(item);

    void IList<T>.Insert(int index, T item) => throw ReadOnly();

    /// <summary>
    /// A negative index gives the default as well.
    /// </summary>
    protected override T? GetItem(int index) => Items.ElementAtOrDefault(index);

    protected virtual void Notify() => CollectionChanged?.Invoke(this, new(NotifyCollectionChangedAction.Reset));

    private void OnSourceChanged(object? sender, NotifyCollectionChangedEventArgs e) => Notify();
}
