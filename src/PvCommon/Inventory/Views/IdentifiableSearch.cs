/*
 * Finds an item by key with a walk from the front; the first match wins, and without one the
 * default tuple gives false and a default item.
 */
using System.Diagnostics.CodeAnalysis;

namespace PvCommon.Inventories;

internal static class IdentifiableSearch
{
    public static bool TryFindById<T>(this IEnumerable<T> items, Identity id, [MaybeNullWhen(false)] out T item)
        where T : IIdentifiable
    {
        (var isFound, item) = items.Where(x => x.Id == id).Select(static x => (true, x)).FirstOrDefault();
        return isFound;
    }
}
