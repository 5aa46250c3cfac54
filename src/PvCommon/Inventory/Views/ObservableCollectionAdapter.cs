/*
 * Reads straight from the given collection without copying it, so later edits show in the next
 * read. A lookup walks the list from the front and takes the first match.
 */
using System.Collections.ObjectModel;
using System.Diagnostics.CodeAnalysis;

namespace PvCommon.Inventories;

/// <summary>Offers a list as an inventory, without notifications.</summary>
public sealed class ObservableCollectionAdapter<T>(ObservableCollection<T> items) : IInventory<T>
    where T : IIdentifiable
{
    public IEnumerable<T> Items => items;

    public T? GetItem(Identity id) => TryGetItem(id, out var item) ? item : default;

    public bool TryGetItem(Identity id, [MaybeNullWhen(false)] out T item) => items.TryFindById(id, out item);
}
