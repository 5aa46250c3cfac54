using GeneratedCommon.CommonTypes;
using PvCommon.Inventories;

namespace GeneratedCommon.Perf.Serialization;

/// <summary>Turns the path of a change into what an inventory tells.</summary>
public static class HierarchicalInventoryExtensions
{
    public static Func<TThis, Indexes, InventoryItemChangedArg<TValue>> GetChangeSelector<TThis, TValue>(Func<TThis, Map<int, TValue>?> mapSelector, int rank) =>
        (source, i) => GetChangeArg(mapSelector(source), rank is >= 1 and <= 4 ? i[rank - 1] : throw new NotSupportedException($"The rank {rank} isn't from 1 to 4."));

    /// <summary>A reset where there is no key, else an update or a removal.</summary>
    public static InventoryItemChangedArg<TValue> GetChangeArg<TValue>(Map<int, TValue>? map, int i) =>
        i == Indexes.None ? InventoryItemChangedArg.Reset<TValue>([.. map?.Select(static entry => entry.Value) ?? []])
        : map is not null && map.TryGetValue(i, out var value) ? InventoryItemChangedArg.Update(value)
        : InventoryItemChangedArg.Remove<TValue>(new Identity(i));
}
