/*
 * Applies reported changes to a list sorted by the selector's comparison. Apply picks the step by
 * action; an update becomes a replacement in place or a removal followed by an addition. Because
 * entries may tie, positions come from walking the list, not from a binary search.
 */
using PvCommon.Collections;
using PvCommon.Inventories;

namespace PvCommon.ComponentModel.Inventories;

/// <summary>Keeps a sorted list in step with changes. Unlike with a binder, several items may share a place in the order.</summary>
internal sealed class OrderedBinding<TSource, TTarget>(IList<TTarget> collection, ISelector<TSource, TTarget> selector, int max, bool removeFirst)
    where TSource : IIdentifiable
{
    public TTarget[] Select(IEnumerable<TSource> items) => [.. items.Order(selector.Comparer).Take(max).Select(x => selector.Select(x, default))];

    public void Apply(IInventoryItemChangedArg<TSource> args)
    {
        switch (args.Action)
        {
            case InventoryItemChangedAction.Add:
                Add(args.Item!);
                break;
            case InventoryItemChangedAction.Remove:
                RemoveAt(args.Id.HasValue ? IndexOf(x => HasId(x, args.Id)) : IndexOf(args.Item!));
                break;
            case InventoryItemChangedAction.Update:
                // An entry stands where the replaced item put it, so the search needs the old
                // item; without one, the new item serves.
                Update(args.Item!, args.OldItems is { } old ? old.FirstOrDefault(args.Item!) : args.Item!);
                break;
            case InventoryItemChangedAction.Reset:
                // Builds the new entries before the old ones are disposed, so a selector that
                // throws leaves the list as it was.
                var entries = Select(args.AllItems ?? []);
                collection.DisposeEntries();
                collection.Reset(entries);
                break;
        }
    }

    private static bool HasId(TTarget entry, Identity id) => entry is IIdentifiable identifiable && identifiable.Id == id;

    private void Add(TSource item)
    {
        // Stops at the first entry that isn't before the item, so the item goes ahead of its
        // equals: among 1, 3, 3, 5 a new 3 gets index 1.
        var index = collection.TakeWhile(x => selector.Compare(item, x) > 0).Count();
        collection.Insert(index, selector.Select(item, collection.ElementAtOrDefault(index)));
        // Trimming follows the insertion, so the new entry itself may go: with max 3 and
        // removeFirst false, adding 4 to 1, 2, 3 drops the 4.
        if (collection.Count > max)
        {
            collection.RemoveAt(removeFirst ? 0 : collection.Count - 1);
        }
    }

    private void Update(TSource item, TSource old)
    {
        var index = IndexOf(old);
        if (index < 0)
        {
            return;
        }

        if (selector.Compare(item, collection[index]) == 0)
        {
            collection[index] = selector.Select(item, collection[index]);
        }
        else
        {
            RemoveAt(index);
            Add(item);
        }
    }

    private void RemoveAt(int index)
    {
        if (index >= 0)
        {
            (collection[index] as IDisposable)?.Dispose();
            collection.RemoveAt(index);
        }
    }

    /// <summary>The entry with the item's id, or else the first one at the item's place in the order.</summary>
    private int IndexOf(TSource item) =>
        IndexOf(x => HasId(x, item.Id)) is >= 0 and var index ? index : IndexOf(x => selector.Compare(item, x) == 0);

    /// <summary>
    /// The fallback carries -1 because a plain default would give 0, a real index.
    /// </summary>
    private int IndexOf(Func<TTarget, bool> predicate) => collection.Index().FirstOrDefault(x => predicate(x.Item), (-1, default!)).Index;
}
