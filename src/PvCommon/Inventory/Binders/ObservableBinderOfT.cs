using System.Diagnostics.CodeAnalysis;
using GeneratedCommon;
using PvCommon.Collections;
using PvCommon.Inventories;

namespace PvCommon.ComponentModel.Inventories;

/// <summary>
/// The rules by which a sorted list mirrors items. It keeps neither, so a place that falls free under a limit stays free
/// until the next item or reset. No two items may have the same place in the order.
/// </summary>
public abstract class ObservableBinder<TSource, TTarget>(ISelector<TSource, TTarget> selector, int? max, bool removeFirst)
{
    public int? Max { get; private set; } = max;

    /// <summary>Whether the first entries give way under the limit, rather than the last.</summary>
    public bool RemoveFirst => removeFirst;

    protected internal ISelector<TSource, TTarget> Selector => selector;

    /// <summary>The place of the item's entry, or the complement of where it would go.</summary>
    public int IndexOf(IList<TTarget> collection, TSource item) => collection.BinarySearch(item, Selector.Compare);

    /// <inheritdoc cref="IndexOf(IList{TTarget}, TSource)"/>
    public int IndexOf(IList<TTarget> collection, Identity id) => collection.BinarySearch(id, Selector.Compare);

    /// <summary>New entries for the items that a list would show.</summary>
    [return: NotNullIfNotNull(nameof(sourceItems))]
    public IEnumerable<TTarget>? Select(IEnumerable<TSource>? sourceItems) => GetBindingTargets(sourceItems)?.Select(x => Selector.Select(x, default));

    public void ChangeMax(int? max, IList<TTarget> collection, IEnumerable<TSource>? sourceItems)
    {
        Max = max;
        Reset(collection, sourceItems);
    }

    public virtual void AddOrUpdate(IList<TTarget> collection, TSource item)
    {
        var index = IndexOf(collection, item);
        if (index >= 0)
        {
            var old = collection[index];
            var entry = Selector.Select(item, old);
            if (!ReferenceEquals(entry, old))
            {
                OnLeaving(old);
            }

            collection[index] = entry;
            return;
        }

        index = ~index;
        if (collection.Count >= Max)
        {
            if (RemoveFirst ? index == 0 : index >= Max)
            {
                return;
            }

            RemoveAt(collection, RemoveFirst ? 0 : collection.Count - 1);
            index -= RemoveFirst ? 1 : 0;
        }

        collection.Insert(index, Selector.Select(item, default));
    }

    public virtual void Remove(IList<TTarget> collection, TSource item) => RemoveAt(collection, IndexOf(collection, item));

    public virtual void Remove(IList<TTarget> collection, Identity id) => RemoveAt(collection, IndexOf(collection, id));

    /// <summary>Each item that is shown already is offered its present entry.</summary>
    public virtual void Reset(IList<TTarget> collection, IEnumerable<TSource>? sourceItems)
    {
        var entries = GetBindingTargets(sourceItems ?? [])
            .Select(item => Selector.Select(item, IndexOf(collection, item) is >= 0 and var index ? collection[index] : default))
            .ToArray();
        var kept = new HashSet<object?>(entries.Cast<object?>(), ReferenceEqualityComparer.Instance);
        foreach (var entry in collection.Where(x => !kept.Contains(x)))
        {
            OnLeaving(entry);
        }

        collection.Reset(entries);
    }

    /// <summary>The items that a list would show, in its order.</summary>
    [return: NotNullIfNotNull(nameof(sourceItems))]
    protected IEnumerable<TSource>? GetBindingTargets(IEnumerable<TSource>? sourceItems)
    {
        var sorted = sourceItems?.Order(Selector.Comparer);
        return Max is not { } count ? sorted : RemoveFirst ? sorted?.TakeLast(count) : sorted?.Take(count);
    }

    /// <summary>An entry is about to be removed or replaced.</summary>
    protected virtual void OnLeaving(TTarget entry)
    {
    }

    private void RemoveAt(IList<TTarget> collection, int index)
    {
        if (index >= 0)
        {
            OnLeaving(collection[index]);
            collection.RemoveAt(index);
        }
    }
}
