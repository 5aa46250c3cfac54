using System.Diagnostics.CodeAnalysis;

namespace PvCommon.Inventories;

public static class ItemInventoryAdapter
{
    public static INotifyItemChangedInventory<U> ToInventory<T, U>(this INotifyItemChangedItem<T> source, Func<T, IEnumerable<U>> selector)
        where T : IIdentifiable
        where U : IIdentifiable => new ItemInventoryAdapter<T, U>(source, selector);
}

/// <summary>The items that one item owns. Each new value of that item is told as a reset; its removal is not told.</summary>
public sealed class ItemInventoryAdapter<T, U>(INotifyItemChangedItem<T> source, Func<T, IEnumerable<U>> selector) : InventoryView<U>
    where T : IIdentifiable
    where U : IIdentifiable
{
    public override IObservable<IInventoryItemChangedArg<U>> Changed =>
        source.ItemUpdated().Select(x => InventoryItemChangedArg.Reset(selector(x)));

    public override IEnumerable<U> Items => source.Item is { } item ? selector(item) : [];

    public override IEnumerable<U> GetItems(int sortType) => throw new NotSupportedException("These items have only their own order.");

    public override bool TryGetItem(Identity id, [MaybeNullWhen(false)] out U item) => Items.TryFindById(id, out item);
}
