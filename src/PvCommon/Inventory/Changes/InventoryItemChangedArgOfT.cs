/*
 * Holds one change; each constructor fills what its action needs and leaves the rest at defaults.
 * GetNewItem and GetOldItem look items up by id through Find, which builds a dictionary for each
 * list on first use and keeps it.
 */
namespace PvCommon.Inventories;

public sealed class InventoryItemChangedArg<T> : IInventoryItemChangedArg<T>
{
    private Dictionary<Identity, T>? _newItemMap;
    private Dictionary<Identity, T>? _oldItemMap;

    public InventoryItemChangedArg(InventoryItemChangedAction action, T? item = default) => (Action, Item) = (action, item);

    public InventoryItemChangedArg(T item, T oldItem)
        : this(InventoryItemChangedAction.Update, item) => OldItems = [oldItem];

    public InventoryItemChangedArg(InventoryItemChangedAction action, Identity id) => (Action, Id) = (action, id);

    /// <summary>
    /// A request knows only the whole new content; the inventory works out new and old items when
    /// it reports.
    /// </summary>
    public InventoryItemChangedArg(IEnumerable<T>? allItems)
        : this(allItems, null, null)
    {
    }

    internal InventoryItemChangedArg(IEnumerable<T>? allItems, IEnumerable<T>? newItems, IEnumerable<T>? oldItems)
    {
        Action = InventoryItemChangedAction.Reset;
        (AllItems, NewItems, OldItems) = (allItems, newItems, oldItems);
    }

    public InventoryItemChangedAction Action { get; }

    public T? Item { get; }

    public Identity Id { get; }

    public IEnumerable<T>? NewItems { get; }

    public IEnumerable<T>? OldItems { get; }

    public IEnumerable<T>? AllItems { get; }

    /// <summary>The new item with a key; the type's default value when there is none.</summary>
    public T? GetNewItem(Identity id) => Find(ref _newItemMap, NewItems, id);

    public T? GetOldItem(Identity id) => Find(ref _oldItemMap, OldItems, id);

    /// <summary>
    /// With a and b gone and c new, a reset reads "Reset oldItems:a,b,newItems:c,".
    /// </summary>
    public override string ToString() => Action switch
    {
        InventoryItemChangedAction.Add or InventoryItemChangedAction.Update => $"{Action} item:{Item}",
        InventoryItemChangedAction.Remove => Item is null ? $"{Action} id:{Id}" : $"{Action} item:{Item}",
        InventoryItemChangedAction.Reset => $"{Action} {Describe("oldItems:", OldItems)}{Describe("newItems:", NewItems)}",
        _ => $"{Action} ",
    };

    private static string Describe(string name, IEnumerable<T>? items) =>
        items is null ? "" : name + string.Concat(items.Select(item => $"{item},"));

    private static T? Find(ref Dictionary<Identity, T>? map, IEnumerable<T>? items, Identity id)
    {
        // T has no constraint here, so types without an id are ruled out at run time and give the
        // default.
        if (items is null || !typeof(T).IsAssignableTo(typeof(IIdentifiable)))
        {
            return default;
        }

        // Filled once, so later changes to the list go unseen; ToDictionary throws if two items
        // share an id.
        map ??= items.ToDictionary(item => ((IIdentifiable)item!).Id);
        return map.GetValueOrDefault(id);
    }
}
