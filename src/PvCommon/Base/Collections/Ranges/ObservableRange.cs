using System.Collections;
using System.Collections.Specialized;

namespace PvCommon.Collections;

/// <summary>A read-only part of a source. It keeps no items, and announces every change as a reset.</summary>
public abstract class ObservableRange<T> : IList<T>, IList, INotifyCollectionChanged
{
    public event NotifyCollectionChangedEventHandler? CollectionChanged;

    public IEnumerable<T>? Source
    {
        get;
        set
        {
            (field as INotifyCollectionChanged)?.CollectionChanged -= OnSourceChanged;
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

    public int Count => Range.Count();

    public bool IsReadOnly => true;

    public bool IsFixedSize => false;

    public bool IsSynchronized => false;

    object ICollection.SyncRoot => throw NotOffered();

    /// <summary>The items in the source's order.</summary>
    protected abstract IEnumerable<T> Range { get; }

    /// <summary>Counts in the source's order, and gives the default outside the range.</summary>
    public T this[int index]
    {
        get => Range.ElementAtOrDefault(index)!;
        set => throw NotOffered();
    }

    object? IList.this[int index]
    {
        get => this[index];
        set => throw NotOffered();
    }

    public virtual IEnumerator<T> GetEnumerator() => Range.GetEnumerator();

    public bool Contains(T item) => Range.Contains(item);

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    bool IList.Contains(object? value) => Range.Any(x => Equals(x, value));

    public void Clear() => throw NotOffered();

    public void RemoveAt(int index) => throw NotOffered();

    void ICollection<T>.Add(T item) => throw NotOffered();

    bool ICollection<T>.Remove(T item) => throw NotOffered();

    void ICollection<T>.CopyTo(T[] array, int arrayIndex) => throw NotOffered();

    int IList<T>.IndexOf(T item) => throw NotOffered();

    void IList<T>.Insert(int index, T item) => throw NotOffered();

    int IList.Add(object? value) => throw NotOffered();

    void IList.Remove(object? value) => throw NotOffered();

    void ICollection.CopyTo(Array array, int index) => throw NotOffered();

    int IList.IndexOf(object? value) => throw NotOffered();

    void IList.Insert(int index, object? value) => throw NotOffered();

    protected virtual void Notify() => CollectionChanged?.Invoke(this, new(NotifyCollectionChangedAction.Reset));

    private static NotSupportedException NotOffered() => new("A range can only be counted, indexed and walked. Use its source.");

    private void OnSourceChanged(object? sender, NotifyCollectionChangedEventArgs e) => Notify();
}
