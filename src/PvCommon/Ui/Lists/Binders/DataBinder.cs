/*
 * The overloads of New lead into one another until the last calls the constructor. The shortest
 * supplies a create function that uses the container's parameterless constructor, and the next
 * supplies Invalidate as the update action.
 */
namespace UIData;

/// <summary>Makes data binders. Without an update action, containers are told through <see cref="IItemContainer"/>.</summary>
public static class DataBinder
{
    public static DataBinder<TItem, TItemContainer> New<TItem, TItemContainer>(IEnumerable<TItem> items, IItemsHolder<TItemContainer> list)
        where TItemContainer : new() => New(items, list, static (_, _) => new());

    public static DataBinder<TItem, TItemContainer> New<TItem, TItemContainer>(
        IEnumerable<TItem> items, IItemsHolder<TItemContainer> itemsHolder, CreateFunc<TItem, TItemContainer> create,
        Action? beginUpdate = null, Action? endUpdate = null) => New(items, itemsHolder, create, Invalidate, beginUpdate, endUpdate);

    public static DataBinder<TItem, TItemContainer> New<TItem, TItemContainer>(
        IEnumerable<TItem> items, IItemsHolder<TItemContainer> itemsHolder, CreateFunc<TItem, TItemContainer> create,
        UpdateAction<TItem, TItemContainer> update, Action? beginUpdate = null, Action? endUpdate = null) =>
        new(items, itemsHolder, create, update, beginUpdate, endUpdate);

    /// <summary>
    /// Serves as the update action when the caller gives none. For a container that was just made,
    /// oldItem is the type's default value.
    /// </summary>
    private static void Invalidate<TItem, TItemContainer>(TItem? oldItem, TItem newItem, int index, string? propertyName, TItemContainer container)
    {
        // The typed interface extends the untyped one, so it must be tested first. A container
        // with neither is left as it is.
        if (container is IItemContainer<TItem> typed)
        {
            typed.InvalidateData(oldItem, newItem, index, propertyName);
        }
        else
        {
            (container as IItemContainer)?.InvalidateData(oldItem, newItem, index, propertyName);
        }
    }
}
