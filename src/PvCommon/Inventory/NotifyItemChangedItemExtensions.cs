namespace PvCommon.Inventories;

public static class NotifyItemChangedItemExtensions
{
    /// <summary>Calls for every new value, and first for the present one unless told otherwise.</summary>
    public static IDisposable SubscribeItemChanged<TItem>(
        this INotifyItemChangedItem<TItem> item, Action<TItem?> action, bool invokeImmediately = true)
    {
        if (invokeImmediately)
        {
            action(item.Item);
        }

        return item.ItemChanged().Subscribe(action);
    }
}
