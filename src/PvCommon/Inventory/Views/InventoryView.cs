/*
 * Derived classes supply the changes, the items and the lookup; Keys and GetItem are built on
 * these, and Keys walks Items anew each time.
 */
using System.Diagnostics.CodeAnalysis;

namespace PvCommon.Inventories;

/// <summary>A read-only inventory that is derived from something else.</summary>
public abstract class InventoryView<T> : INotifyItemChangedInventory<T>
    where T : IIdentifiable
{
    public abstract IObservable<IInventoryItemChangedArg<T>> Changed { get; }

    public abstract IEnumerable<T> Items { get; }

    public IEnumerable<Identity> Keys => Items.Select(static x => x.Id);

    public abstract IEnumerable<T> GetItems(int sortType);

    /// <summary>
    /// For a value type a miss gives its default and not null; TryGetItem tells the two apart.
    /// </summary>
    public T? GetItem(Identity id) => TryGetItem(id, out var item) ? item : default;

    public abstract bool TryGetItem(Identity id, [MaybeNullWhen(false)] out T item);
}
