/*
 * Removing, clearing and disposing all end in RemoveItem, which takes a view out and then destroys
 * its object.
 */
using System.Collections.ObjectModel;
using Quarn;

namespace UIData;

/// <summary>Holds views, and destroys those that it drops.</summary>
public sealed class ItemsHolder<TItemView> : Collection<TItemView>, IItemsHolder<TItemView>, IDisposable
    where TItemView : QuarnBehaviour
{
    public void Insert(TItemView itemContainer, int index) => Insert(index, itemContainer);

    public void Dispose() => Clear();

    protected override void RemoveItem(int index)
    {
        // Read first, because after the removal this index belongs to the next view.
        var view = this[index];
        base.RemoveItem(index);
        view.Object.Destroy();
    }

    protected override void ClearItems()
    {
        // The base method would empty the list without calling RemoveItem, and the views would
        // live on.
        while (Count > 0)
        {
            RemoveItem(0);
        }
    }
}
