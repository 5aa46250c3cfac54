using System.Collections;
using System.Reactive.Subjects;

namespace PvCommon.UI.Controls;

/// <summary>A list of fixed length that remembers which of its elements is selected.</summary>
public sealed class SelectableCollection<T> : ISelectableCollection, IList, IEnumerable<T>
    where T : notnull
{
    private readonly T[] _items;
    private readonly Subject<int?> _selectionChanged = new();
    private int? _selectedIndex;

    public SelectableCollection(IEnumerable<T> items, bool initialSelected)
    {
        _items = [.. items];
        if (initialSelected && _items.Length > 0)
        {
            SelectedIndex = 0;
        }
    }

    public int? SelectedIndex
    {
        get => _selectedIndex;
        set
        {
            if (value != _selectedIndex)
            {
                _selectedIndex = value;
                _selectionChanged.OnNext(value);
            }
        }
    }

    public T? SelectedItem => _selectedIndex is { } index ? _items[index] : default;

    public IObservable<int?> SelectionChanged => _selectionChanged;

    public int Count => _items.Length;

    public bool IsReadOnly => false;

    public bool IsFixedSize => true;

    public bool IsSynchronized => false;

    object ICollection.SyncRoot => throw FixedSize();

    /// <summary>Selecting what the list doesn't hold selects nothing.</summary>
    object? ISelectableCollection.SelectedItem
    {
        get => SelectedItem;
        set => SelectedIndex = IndexOf(value is null ? null : (T)value) is var index && index < Count ? index : null;
    }

    object? IList.this[int index]
    {
        get => _items[index];
        set => _items[index] = (T)value!;
    }

    public T this[int index]
    {
        get => _items[index];
        set => _items[index] = value;
    }

    /// <summary>The first match, or -1.</summary>
    public int IndexOf(Predicate<T> predicate) => Array.FindIndex(_items, predicate);

    /// <summary>How many elements come before the value; all of them when the list doesn't hold it.</summary>
    public int IndexOf(object? value) => _items.TakeWhile(item => !item.Equals(value)).Count();

    public bool Contains(object? value) => IndexOf(value) < Count;

    public void CopyTo(Array array, int index) => _items.CopyTo(array, index);

    public IEnumerator<T> GetEnumerator() => _items.AsEnumerable().GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    int IList.Add(object? value) => throw FixedSize();

    void IList.Clear() => throw FixedSize();

    void IList.Insert(int index, object? value) => throw FixedSize();

    void IList.Remove(object? value) => throw FixedSize();

    void IList.RemoveAt(int index) => throw FixedSize();

    private static NotSupportedException FixedSize() => new("A selectable collection keeps its elements: make a new one instead.");
}
