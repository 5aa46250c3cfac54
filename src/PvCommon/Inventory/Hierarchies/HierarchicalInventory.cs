using System.Diagnostics.CodeAnalysis;
using GeneratedCommon.CommonTypes;
using PvCommon;
using PvCommon.Inventories;

namespace GeneratedCommon.Perf.Serialization;

/// <summary>A map inside a bindable as an inventory. It tells of a new key as an update; an absent map is empty.</summary>
public sealed class HierarchicalInventory<TThis, TValue>(
    Indexes index, TThis source, Func<TThis, Map<int, TValue>?> mapSelector, Func<TThis, Indexes, InventoryItemChangedArg<TValue>> changeSelector)
    : INotifyItemChangedInventory<TValue>
    where TThis : HierarchicalBindableBase<TThis>
    where TValue : IIdentifiable
{
    /// <summary>Follows the map at a path. The rank says at which position of a changed path the key stands, from 1 to 4.</summary>
    public HierarchicalInventory(Indexes index, TThis source, Func<TThis, Map<int, TValue>?> mapSelector, int rank)
        : this(index, source, mapSelector, HierarchicalInventoryExtensions.GetChangeSelector(mapSelector, rank))
    {
    }

    public IEnumerable<Identity> Keys => Map.Select(static entry => new Identity(entry.Key));

    public IEnumerable<TValue> Items => Map.Select(static entry => entry.Value);

    public IObservable<IInventoryItemChangedArg<TValue>> Changed => LastingStream.Create<IInventoryItemChangedArg<TValue>>(observer =>
        source.GetObservable(index, static self => self).Subscribe((self, path) => observer.OnNext(changeSelector(self, path)), invokeImmediately: false));

    private Map<int, TValue> Map => mapSelector(source) ?? [];

    public TValue? GetItem(Identity id) => Map[id.AsInt()];

    public bool TryGetItem(Identity id, [MaybeNullWhen(false)] out TValue item) => Map.TryGetValue(id.AsInt(), out item);

    public IEnumerable<TValue> GetItems(int sortType) => throw new NotSupportedException("A map has no sorted forms. Use Items.");
}
