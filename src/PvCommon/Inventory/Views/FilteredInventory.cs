/*
 * Reads run the predicate over the source each time and store nothing. Each subscription to
 * Changed has its own table of the items its observer knows, filled before it listens to the
 * source. Translate holds every source change against that table, brings the table up to date, and
 * answers what the observer has to hear, or null for nothing.
 */
using System.Diagnostics.CodeAnalysis;

namespace PvCommon.Inventories;

/// <summary>The items that a predicate accepts. One that an update lets in or out is told as added or removed.</summary>
public sealed class FilteredInventory<T>(INotifyItemChangedInventory<T> source, Func<T, bool> predicate) : InventoryView<T>
    where T : IIdentifiable
{
    public override IObservable<IInventoryItemChangedArg<T>> Changed => LastingStream.Create<IInventoryItemChangedArg<T>>(observer =>
    {
        // What this observer knows of. The change alone can't tell that when an item was altered in place.
        Dictionary<Identity, T> shown = [];
        Show(Items, shown);
        return source.Changed.Subscribe(arg =>
        {
            if (Translate(arg, shown) is { } translated)
            {
                observer.OnNext(translated);
            }
        });
    });

    public override IEnumerable<T> Items => source.Items.Where(predicate);

    public override IEnumerable<T> GetItems(int sortType) => source.GetItems(sortType).Where(predicate);

    public override bool TryGetItem(Identity id, [MaybeNullWhen(false)] out T item)
    {
        var isShown = source.TryGetItem(id, out var found) && predicate(found);
        item = isShown ? found : default;
        return isShown;
    }

    private static void Show(IEnumerable<T> items, Dictionary<Identity, T> shown)
    {
        shown.Clear();
        foreach (var item in items)
        {
            shown[item.Id] = item;
        }
    }

    private IInventoryItemChangedArg<T>? Translate(IInventoryItemChangedArg<T> arg, Dictionary<Identity, T> shown)
    {
        if (arg.Action == InventoryItemChangedAction.Reset)
        {
            // Both comparisons need the table as it was, so they are copied to arrays before Show
            // refills it: with 1 and 2 shown and 2 and 3 accepted now, 3 is added and 1 is gone.
            var all = arg.AllItems?.Where(predicate).ToArray();
            var added = all?.Where(x => !shown.ContainsKey(x.Id)).ToArray();
            var gone = shown.Values.ExceptBy(all?.Select(static x => x.Id) ?? [], static x => x.Id).ToArray();
            Show(all ?? [], shown);
            // Nothing shown before and nothing now: the observer needn't hear of the reset.
            return shown.Count + gone.Length > 0 ? InventoryItemChangedArg.Reset(all, added, gone) : null;
        }

        // Taken out first and put back only when accepted; this also finds the item for a removal
        // that names just a key.
        var wasShown = shown.Remove(arg.GetId(), out var old);
        if (arg.Action == InventoryItemChangedAction.Remove || !predicate(arg.Item!))
        {
            return wasShown ? InventoryItemChangedArg.Remove(old!) : null;
        }

        shown[arg.GetId()] = arg.Item!;
        // An item not shown before is new to this observer, even if the source calls it an update.
        return wasShown ? arg : InventoryItemChangedArg.Add(arg.Item!);
    }
}
