/*
 * Implements the generic and the untyped list interfaces over one abstract sequence, Items.
 * Counting, searching and enumerating go to Items, reading by index goes to GetItem, and every
 * writing member throws the exception that ReadOnly creates.
 */
using System.Collections;

namespace PvCommon.Collections;

/// <summary>A list that keeps no items of its own and can't be written to, in the shape that list controls bind to.</summary>
public abstract class ReadOnlyListView<T> : ICollection<T>, IList
{
    /// <summary>
    /// May walk the whole sequence, so keep the result instead of asking in a loop.
    /// </summary>
    public int Count => Items.Count();

    public bool IsReadOnly => true;

    public bool IsFixedSize => false;

    public bool IsSynchronized => false;

    public virtual object SyncRoot => throw new NotSupportedException("This view is for one thread.");

    /// <summary>Read anew for every question.</summary>
    protected abstract IEnumerable<T> Items { get; }

    object? IList.this[int index]
    {
        get => GetItem(index);
        set => throw ReadOnly();
    }

    public virtual IEnumerator<T> GetEnumerator() => Items.GetEnumerator();

    public virtual bool Contains(T item) => Items.Contains(item);

    public virtual int IndexOf(object? value) => throw new NotSupportedException("This view can't be searched for a position.");

    /// <summary>
    /// Without the cast this overload would call itself.
    /// </summary>
    public void CopyTo(T[] array, int arrayIndex) => CopyTo((Array)array, arrayIndex);

    public void CopyTo(Array array, int index)
    {
        // Enumerates the view, not Items, so a subclass that overrides GetEnumerator also sets the
        // order of the copy.
        foreach (var item in this)
        {
            array.SetValue(item, index++);
        }
    }

    public void Clear() => throw ReadOnly();

    public void RemoveAt(int index) => throw ReadOnly();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>
    /// A null never matches the type test, so it is searched for separately; a value of another
    /// type is simply not found.
    /// </summary>
    bool IList.Contains(object? value) => value is T item ? Contains(item) : value is null && Items.Any(static x => x is null);

    void ICollection<T>.Add(T item) => throw ReadOnly();

    bool ICollection<T>.Remove(T item) => throw ReadOnly();

    int IList.Add(object? value) => throw ReadOnly();

    void IList.Insert(int index, object? value) => throw ReadOnly();

    void IList.Remove(object? value) => throw ReadOnly();

    protected static NotSupportedException ReadOnly() => new("NotSupported_ReadOnlyCollection");

    protected abstract T? GetItem(int index);
}
