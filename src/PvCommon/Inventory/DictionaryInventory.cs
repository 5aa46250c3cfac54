using System.Diagnostics.CodeAnalysis;
using GeneratedCommon.Common;

namespace PvCommon.Inventories;

/// <summary>
/// Items by their keys, in the order in which they came. Observers hear of a change when it is complete; those of an
/// inventory made on the main thread hear of it there.
/// </summary>
public sealed class DictionaryInventory<T>(bool synchronized = true) : INotifyItemChangedInventory<T>, IChangeable<T>
    where T : IIdentifiable
{
    private readonly ChangePublisher<T> _publisher = new(synchronized);
    private readonly Dictionary<int, IComparer<T>> _comparers = [];
    private Dictionary<Identity, T> _items = [];
    private IEqualityComparer<T>? _updateChecker;

    public IObservable<IInventoryItemChangedArg<T>> Changed => _publisher;

    public IEnumerable<T> Items => _items.Values;

    public IEnumerable<Identity> Keys => _items.Keys;

    public T? GetItem(Identity id) => _items.GetValueOrDefault(id);

    public bool TryGetItem(Identity id, [MaybeNullWhen(false)] out T item) => _items.TryGetValue(id, out item);

    public IEnumerable<T> GetItems(int sortType) =>
        _comparers.TryGetValue(sortType, out var comparer) ? GetItems(comparer) : Items;

    public void AddComparable(int sortType, Comparison<T> compare) => AddComparable(sortType, Comparer<T>.Create(compare));

    public void AddComparable(int sortType, IComparer<T> comparer) => _comparers[sortType] = comparer;

    /// <summary>Updates that the comparer finds equal to the present item are ignored.</summary>
    public void SetUpdateChecker(IEqualityComparer<T>? checker) => _updateChecker = checker;

    public ActionDisposable Change(IInventoryItemChangedArg<T> arg, bool deferred)
    {
        var applied = arg.Action switch
        {
            InventoryItemChangedAction.Add => _items.TryAdd(arg.Item!.Id, arg.Item) ? arg : null,
            InventoryItemChangedAction.Remove => Remove(arg),
            InventoryItemChangedAction.Update => Update(arg.Item!),
            InventoryItemChangedAction.Reset => Reset(arg.AllItems),
            _ => throw new ArgumentException("Invalid arg.Action"),
        };
        return applied is null ? ActionDisposable.Null : _publisher.Publish(applied, deferred);
    }

    /// <summary>Asks for the items when they are walked: a reset puts them into another table.</summary>
    private IEnumerable<T> GetItems(IComparer<T> comparer)
    {
        foreach (var item in Items.Order(comparer))
        {
            yield return item;
        }
    }

    /// <summary>Tells of the item that was there: whoever keeps it in an order of his own couldn't find another one with its key.</summary>
    private InventoryItemChangedArg<T>? Remove(IInventoryItemChangedArg<T> arg) =>
        _items.Remove(arg.Id.HasValue ? arg.Id : arg.Item!.Id, out var removed) ? InventoryItemChangedArg.Remove(removed) : null;

    private InventoryItemChangedArg<T>? Update(T item)
    {
        var isKnown = _items.TryGetValue(item.Id, out var old);
        if (isKnown && _updateChecker?.Equals(item, old) == true)
        {
            return null;
        }

        _items[item.Id] = item;
        return isKnown ? InventoryItemChangedArg.Update(item, old!) : InventoryItemChangedArg.Add(item);
    }

    private InventoryItemChangedArg<T> Reset(IEnumerable<T>? list)
    {
        // A copy, because the list may be drawn from the very items that change here, or fail half-way.
        T[] allItems = [.. list ?? []];
        if (allItems.Length == 0)
        {
            T[] cleared = [.. _items.Values];
            _items.Clear();
            return InventoryItemChangedArg.Reset(null, null, cleared);
        }

        var items = new Dictionary<Identity, T>();
        var newItems = new List<T>();
        var replaced = new HashSet<Identity>();
        foreach (var item in allItems)
        {
            items[item.Id] = item;
            if (!_items.ContainsKey(item.Id) || !replaced.Add(item.Id))
            {
                newItems.Add(item);
            }
        }

        var gone = _items;
        _items = items;
        foreach (var id in replaced)
        {
            gone.Remove(id);
        }

        return InventoryItemChangedArg.Reset(allItems, newItems, gone.Values);
    }
}
