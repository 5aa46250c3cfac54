using System.Diagnostics.CodeAnalysis;

namespace PvCommon.Inventories;

/// <summary>Items that are found by their key.</summary>
public interface IInventory<T>
    where T : IIdentifiable
{
    IEnumerable<T> Items { get; }

    /// <summary>The item; the type's default value when there is none.</summary>
    T? GetItem(Identity id);

    bool TryGetItem(Identity id, [MaybeNullWhen(false)] out T item);
}
