using GeneratedCommon.Repository;
using PvCommon.Inventories;

namespace Pelvane.Gloamvale;

/// <summary>Writes one change of the player's state. The type has to be that of the property, so say <c>Update&lt;int?&gt;</c> where a number may be missing.</summary>
internal static class SyncDifference
{
    public static SyncDifferenceItem Add<T>(string property, T item) => new(property, InventoryItemChangedArg.Add(item));

    public static SyncDifferenceItem Remove<T>(string property, T item) => new(property, InventoryItemChangedArg.Remove(item));

    public static SyncDifferenceItem[] RemoveEach<T>(string property, IEnumerable<T> items) => [.. items.Select(item => Remove(property, item))];

    public static SyncDifferenceItem Update<T>(string property, T item) => new(property, InventoryItemChangedArg.Update(item));

    public static SyncDifferenceItem Reset<T>(string property, IEnumerable<T> items) => new(property, InventoryItemChangedArg.Reset(items.ToArray()));
}
