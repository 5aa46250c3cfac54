/*
 * Shows a live, filtered view of an ObservableCollection. Nothing is stored: each read runs the
 * predicate over the source again, so finding an element by index or value takes a pass over it.
 * Changes of the source go through FilterArgs, which keeps the accepted elements and turns source
 * positions into filtered ones. Except for a reset, a change that touches no accepted element is
 * not told.
 */
using System.Collections;
using System.Collections.ObjectModel;
using System.Collections.Specialized;
using PvCommon.Collections;

namespace PvCommon.ComponentModel.Inventories;

/// <summary>The elements of a list that a predicate accepts, with changes told by their positions among these.</summary>
public sealed class FilteredObservableCollection<T> : ReadOnlyListView<T>, INotifyCollectionChanged, IDisposable
{
    private readonly ObservableCollection<T> _collection;

    public FilteredObservableCollection(ObservableCollection<T> collection, Func<T, bool> predicate)
    {
        (_collection, Predicate) = (collection, predicate);
        // From here on the source refers to this view, until Dispose removes the handler.
        collection.CollectionChanged += OnCollectionChanged;
    }

    public event NotifyCollectionChangedEventHandler? CollectionChanged;

    public Func<T, bool> Predicate
    {
        get;
        set
        {
            // Stored before the reset is raised, so handlers that read the list again see the new
            // result. The assignment in the constructor reaches nobody, as no handler can be
            // attached yet.
            field = value;
            CollectionChanged?.Invoke(this, new(NotifyCollectionChangedAction.Reset));
        }
    }

    public override object SyncRoot => this;

    protected override IEnumerable<T> Items => _collection.Where(Predicate);

    public override int IndexOf(object? value) => Items.ToList().IndexOf((T)value!);

    /// <summary>Ends the notifications; reading still works.</summary>
    public void Dispose() => _collection.CollectionChanged -= OnCollectionChanged;

    protected override T? GetItem(int index) => Items.ElementAt(index);

    private void OnCollectionChanged(object? sender, NotifyCollectionChangedEventArgs e)
    {
        if (FilterArgs(e) is { } filtered)
        {
            CollectionChanged?.Invoke(this, filtered);
        }
    }

    /// <summary>
    /// Null means that there is nothing to tell. The source has already changed when this runs, but
    /// an add, remove or replace leaves the elements before its index alone, so counting them still
    /// gives the right position.
    /// </summary>
    private NotifyCollectionChangedEventArgs? FilterArgs(NotifyCollectionChangedEventArgs e)
    {
        var (newItems, oldItems) = (FilterItems(e.NewItems), FilterItems(e.OldItems));
        var (newIndex, oldIndex) = (FilterIndex(e.NewStartingIndex), FilterIndex(e.OldStartingIndex));
        // A move with even numbers accepted: 1, 2, 3, 4 becomes 4, 1, 2, 3. The new index is 0;
        // for the old one, two accepted elements lie in the first four places, less the moved one,
        // which gives 1.
        return e.Action switch
        {
            NotifyCollectionChangedAction.Reset => e,
            _ when newItems is [] && oldItems is [] => null,
            NotifyCollectionChangedAction.Add => new(e.Action, newItems, newIndex),
            NotifyCollectionChangedAction.Remove => new(e.Action, oldItems, oldIndex),
            NotifyCollectionChangedAction.Replace => new(e.Action, newItems, oldItems, newIndex),

            // An element that has moved forward now lies before its old place, and must not count itself.
            _ => new(e.Action, newItems, newIndex, e.NewStartingIndex < e.OldStartingIndex ? FilterIndex(e.OldStartingIndex + 1) - 1 : oldIndex),
        };
    }

    /// <summary>
    /// A null list, such as the old items of an add, becomes an empty array.
    /// </summary>
    private T[] FilterItems(IList? items) => [.. items?.Cast<T>().Where(Predicate) ?? []];

    /// <summary>
    /// Counts the accepted elements before a source position: in 1, 2, 3, 4 with even numbers
    /// accepted, 3 becomes 1. A negative index stands for no position and is passed on unchanged.
    /// </summary>
    private int FilterIndex(int index) => index < 0 ? index : _collection.Take(index).Count(Predicate);
}
