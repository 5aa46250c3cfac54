/*
 * Holds neither items nor results: reads and lookups go to the source and run the selector on what
 * they find. Changes are rebuilt for the result type by ConvertFromSource, with their action kept.
 * A selector that creates objects therefore gives another object on each read and to each
 * observer.
 */
using System.Diagnostics.CodeAnalysis;

namespace PvCommon.Inventories;

/// <summary>Every item seen through a selector, which runs anew each time. Items are looked up by their source's key.</summary>
internal sealed class MappedInventory<TSource, TResult>(INotifyItemChangedInventory<TSource> source, Func<TSource, TResult> selector)
    : InventoryView<TResult>
    where TSource : IIdentifiable
    where TResult : IIdentifiable
{
    public override IObservable<IInventoryItemChangedArg<TResult>> Changed => source.Changed.Select(ConvertFromSource);

    public override IEnumerable<TResult> Items => source.Items.Select(selector);

    public override IEnumerable<TResult> GetItems(int sortType) => source.GetItems(sortType).Select(selector);

    public override bool TryGetItem(Identity id, [MaybeNullWhen(false)] out TResult item)
    {
        var isThere = source.TryGetItem(id, out var found);
        item = isThere ? selector(found!) : default;
        return isThere;
    }

    /// <summary>
    /// A change that carries a key goes on by key alone, without the selector, as it may have no
    /// item.
    /// </summary>
    private IInventoryItemChangedArg<TResult> ConvertFromSource(IInventoryItemChangedArg<TSource> arg) => arg switch
    {
        { Action: InventoryItemChangedAction.Reset } => InventoryItemChangedArg.Reset(Map(arg.AllItems), Map(arg.NewItems), Map(arg.OldItems)),
        { Id.HasValue: true } => new InventoryItemChangedArg<TResult>(arg.Action, arg.Id),
        _ => new InventoryItemChangedArg<TResult>(arg.Action, selector(arg.Item!)),
    };

    /// <summary>
    /// Copied at once, so that the selector doesn't run again whenever an observer walks the list.
    /// A missing list stays null.
    /// </summary>
    private TResult[]? Map(IEnumerable<TSource>? items) => items?.Select(selector).ToArray();
}
