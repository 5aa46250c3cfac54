/*
 * Keeps the first few of the source's accepted items in a private inventory, which serves the
 * reads and the notifications. The constructor fills it and then subscribes to the source. A
 * source change just sets a flag; the next Flush ranks anew and carries the outcome over. Dispose
 * ends the listening.
 */
using System.Diagnostics.CodeAnalysis;

namespace PvCommon.Inventories;

/// <summary>The best few items of an inventory. It follows its source only when it is flushed.</summary>
public sealed class LimitedNotifyItemChangedInventory<T> : InventoryView<T>, IDisposable
    where T : IIdentifiable
{
    private readonly DictionaryInventory<T> _limited = new(synchronized: false);
    private readonly Func<IEnumerable<T>> _rank;
    private readonly IDisposable _subscription;
    /// <summary>
    /// Set from the start, or the constructor's Flush would return with an empty list.
    /// </summary>
    private bool _dirty = true;

    public LimitedNotifyItemChangedInventory(INotifyItemChangedInventory<T> source, int maxCount, LimitOption<T> limitOption)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(maxCount);
        _rank = () => source.Items.Where(limitOption.Predicator).Order(limitOption.Comparer).Take(maxCount);
        Flush();
        _subscription = source.Changed.Subscribe(_ => _dirty = true);
    }

    public override IObservable<IInventoryItemChangedArg<T>> Changed => _limited.Changed;

    public override IEnumerable<T> Items => _limited.Items;

    public override IEnumerable<T> GetItems(int sortType) => _limited.GetItems(sortType);

    public override bool TryGetItem(Identity id, [MaybeNullWhen(false)] out T item) => _limited.TryGetItem(id, out item);

    /// <summary>Tells first who has left, then, by rank, of everyone who is in the list now.</summary>
    public void Flush()
    {
        if (!_dirty)
        {
            return;
        }

        // Cleared before the ranking, so that a change arriving meanwhile marks the list for the
        // next call.
        _dirty = false;
        var ranking = new OrderedDictionary<Identity, T>(_rank().Select(static x => KeyValuePair.Create(x.Id, x)));
        // Copied, because the loop removes from the inventory it would be walking. Leavers go
        // first, so that newcomers don't push the list over its size.
        foreach (var item in Items.Where(x => !ranking.ContainsKey(x.Id)).ToArray())
        {
            _limited.Remove(item);
        }

        foreach (var item in ranking.Values)
        {
            _limited.Update(item);
        }
    }

    public void Dispose() => _subscription.Dispose();
}
