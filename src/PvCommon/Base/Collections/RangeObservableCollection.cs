using System.Collections;
using System.Collections.ObjectModel;
using System.Collections.Specialized;

namespace GeneratedCommon.Data;

/// <summary>An observable list that announces a change of many items once.</summary>
public class RangeObservableCollection<T> : ObservableCollection<T>, IRangeCollection
{
    private bool _suppressNotification;

    public void AddRange(IEnumerable<T> list)
    {
        ArgumentNullException.ThrowIfNull(list);
        // Read once, so that what is announced is what was added.
        var items = list.ToArray();
        Change(() => Append(items), new(NotifyCollectionChangedAction.Add, items));
    }

    public void Reset(IEnumerable<T> list)
    {
        ArgumentNullException.ThrowIfNull(list);
        var items = list.ToArray();
        Change(
            () =>
            {
                Clear();
                Append(items);
            },
            new(NotifyCollectionChangedAction.Reset));
    }

    /// <summary>Announces the removal of the old items and then the new ones.</summary>
    void IRangeCollection.Reset(IEnumerable list)
    {
        var items = list.Cast<T>().ToArray();
        Clear();
        AddRange(items);
    }

    public void RemoveIf(Func<T, bool> predicate)
    {
        var items = this.Where(predicate).ToArray();
        Change(() => Array.ForEach(items, x => Remove(x)), new(NotifyCollectionChangedAction.Remove, items));
    }

    /// <summary>Unlike <see cref="Collection{T}.Clear"/>, tells which items went away.</summary>
    public void RemoveAll()
    {
        var items = this.ToArray();
        Change(Clear, new(NotifyCollectionChangedAction.Remove, items));
    }

    protected override void OnCollectionChanged(NotifyCollectionChangedEventArgs e)
    {
        if (!_suppressNotification)
        {
            base.OnCollectionChanged(e);
        }
    }

    private void Append(T[] items) => Array.ForEach(items, Add);

    private void Change(Action change, NotifyCollectionChangedEventArgs announcement)
    {
        _suppressNotification = true;
        try
        {
            change();
        }
        finally
        {
            _suppressNotification = false;
        }

        OnCollectionChanged(announcement);
    }
}
