/*
 * Creates data binders from shorter argument lists. The first overload makes containers with their
 * parameterless constructor and leads to the second, which supplies Invalidate as the update
 * action; the third hands everything to the constructor, which has filled the holder by the time
 * New returns.
 */
namespace PvCommon.Inventories.Bindings;

/// <summary>Makes data binders. Without an update action, containers are told through <see cref="IItemContainer"/>.</summary>
public static class DataBinder
{
    public static DataBinder<TItem, TItemContainer> New<TItem, TItemContainer>(INotifyItemChangedInventory<TItem> items, IItemsHolder<TItemContainer> list)
        where TItem : IIdentifiable
        where TItemContainer : new() => New(items, list, static _ => new());

    /// <summary>
    /// Containers that implement neither container interface are still created and held, but
    /// updates do nothing to them.
    /// </summary>
    public static DataBinder<TItem, TItemContainer> New<TItem, TItemContainer>(
        INotifyItemChangedInventory<TItem> items, IItemsHolder<TItemContainer> itemsHolder, CreateFunc<TItem, TItemContainer> create,
        Action? beginUpdate = null, Action? endUpdate = null)
        where TItem : IIdentifiable => New(items, itemsHolder, create, Invalidate, beginUpdate, endUpdate);

    public static DataBinder<TItem, TItemContainer> New<TItem, TItemContainer>(
        INotifyItemChangedInventory<TItem> items, IItemsHolder<TItemContainer> itemsHolder, CreateFunc<TItem, TItemContainer> create,
        UpdateAction<TItem, TItemContainer> update, Action? beginUpdate = null, Action? endUpdate = null)
        where TItem : IIdentifiable => new(items, itemsHolder, create, update, beginUpdate, endUpdate);

    private static void Invalidate<TItem, TItemContainer>(TItem newItem, string? propertyName, TItemContainer container)
        where TItem : IIdentifiable
    {
        // The typed interface extends the plain one, so it is tested first; otherwise a typed
        // container would be told through the untyped method.
        if (container is IItemContainer<TItem> typed)
        {
            typed.InvalidateData(newItem, propertyName);
        }
        else
        {
            (container as IItemContainer)?.InvalidateData(newItem, propertyName);
        }
    }
}
