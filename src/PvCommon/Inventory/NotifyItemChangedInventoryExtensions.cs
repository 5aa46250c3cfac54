namespace PvCommon.Inventories;

/// <summary>Turns changes into plain values: what came, what is new, what went away.</summary>
public static partial class NotifyItemChangedInventoryExtensions
{
    /// <summary>Added and updated items; the type's default value for a removal, the first item for a reset.</summary>
    public static IObservable<TItem?> ItemChanged<TItem>(this INotifyItemChanged<TItem> source) =>
        Translate(source, arg => arg.Action switch
        {
            InventoryItemChangedAction.Add or InventoryItemChangedAction.Update => [arg.Item],
            InventoryItemChangedAction.Remove => [default],
            InventoryItemChangedAction.Reset => [arg.AllItems is { } items ? items.FirstOrDefault() : default],
            _ => Enumerable.Empty<TItem?>(),
        });

    /// <summary>Every item that is new or newer.</summary>
    public static IObservable<TItem> ItemUpdated<TItem>(this INotifyItemChangedInventory<TItem> inventory)
        where TItem : IIdentifiable =>
        Translate(inventory, arg => arg.Action switch
        {
            InventoryItemChangedAction.Remove => [],
            InventoryItemChangedAction.Reset => arg.AllItems ?? [],
            _ => [arg.Item!],
        });

    /// <inheritdoc cref="ItemUpdated{TItem}(INotifyItemChangedInventory{TItem})"/>
    public static IObservable<TItem> ItemUpdated<TItem>(this INotifyItemChangedItem<TItem> item) =>
        Translate<TItem, TItem>(item, arg => arg.Action switch
        {
            InventoryItemChangedAction.Remove => [],
            InventoryItemChangedAction.Reset => arg.AllItems?.Any() == true ? [item.Item!] : [],
            _ => [arg.Item!],
        });

    /// <summary>What went away; where only its key is known, something that carries the key.</summary>
    public static IObservable<IIdentifiable> ItemRemoved<TItem>(this INotifyItemChangedInventory<TItem> inventory)
        where TItem : IIdentifiable =>
        Translate<TItem, IIdentifiable>(inventory, arg => arg.Action switch
        {
            InventoryItemChangedAction.Remove => [arg.Id.HasValue ? new Identifiable(arg.Id) : arg.Item!],
            InventoryItemChangedAction.Reset => arg.OldItems?.Select(item => (IIdentifiable)item) ?? [],
            _ => [],
        });

    public static IObservable<TItem> ItemRemoved<TItem>(this INotifyItemChangedItem<TItem> item) =>
        Translate(item, arg => arg.Action switch
        {
            InventoryItemChangedAction.Remove => [arg.Item!],
            InventoryItemChangedAction.Reset => arg.OldItems?.Take(1) ?? [],
            _ => Enumerable.Empty<TItem>(),
        });

    public static IObservable<TItem> ItemAdded<TItem>(this INotifyItemChanged<TItem> source)
        where TItem : IIdentifiable =>
        Translate(source, arg => arg.Action switch
        {
            InventoryItemChangedAction.Add => [arg.Item!],
            InventoryItemChangedAction.Reset => arg.NewItems ?? [],
            _ => Enumerable.Empty<TItem>(),
        });

    /// <summary>A signal whenever the number of items may be another one.</summary>
    public static IObservable<Null?> CountChanged<TItem>(this INotifyItemChangedInventory<TItem> inventory)
        where TItem : IIdentifiable => inventory.Changed.Where(IsOtherCount).Select(_ => (Null?)null);

    /// <summary>Calls for changed items, and first for all present ones unless told otherwise.</summary>
    public static IDisposable SubscribeItemChanged<TItem>(
        this INotifyItemChangedInventory<TItem> inventory, Action<TItem?> action, bool invokeImmediately = true)
        where TItem : IIdentifiable
    {
        foreach (var item in invokeImmediately ? inventory.Items : [])
        {
            action(item);
        }

        return inventory.ItemChanged().Subscribe(action);
    }

    private static bool IsOtherCount<TItem>(IInventoryItemChangedArg<TItem> arg) => arg.Action switch
    {
        InventoryItemChangedAction.Update => false,
        InventoryItemChangedAction.Reset when arg.AllItems is null && arg.OldItems?.Any() == true => true,
        InventoryItemChangedAction.Reset => (arg.AllItems?.Count() ?? 0) != (arg.NewItems?.Count() ?? 0),
        _ => true,
    };

    /// <summary>Passes on values only: the end of the source is not theirs.</summary>
    private static IObservable<TValue> Translate<TItem, TValue>(
        INotifyItemChanged<TItem> source, Func<IInventoryItemChangedArg<TItem>, IEnumerable<TValue>> getValues) =>
        LastingStream.Create<TValue>(observer => source.Changed.Subscribe(arg =>
        {
            foreach (var value in getValues(arg))
            {
                observer.OnNext(value);
            }
        }));
}
